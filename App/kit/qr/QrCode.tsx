import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { type QrCodeProps, useQrCode } from './useQrCode';

export default function QrCode({ value, size, label }: QrCodeProps) {
  const code = useQrCode(value);
  return (
    <View role="img" accessible aria-label={label} style={{ width: size, height: size }}>
      {code && (
        <Svg width={size} height={size} viewBox={`0 0 ${code.grid} ${code.grid}`}>
          <Path d={code.d} fill="black" />
        </Svg>
      )}
    </View>
  );
}

import { View } from 'react-native';
import { type QrCodeProps, useQrCode } from './useQrCode';

export default function QrCode({ value, size, label }: QrCodeProps) {
  const code = useQrCode(value);
  return (
    <View role="img" aria-label={label} style={{ width: size, height: size }}>
      {code && (
        <svg
          aria-hidden
          width={size}
          height={size}
          viewBox={`0 0 ${code.grid} ${code.grid}`}
          shapeRendering="crispEdges"
        >
          <path d={code.d} />
        </svg>
      )}
    </View>
  );
}

import Svg, { Path } from 'react-native-svg';
import { colors } from '@/theme';
import { drawingOf, type IconProps } from './paths';

/** A picture without a meaning of its own: the control around it has the name. */
export default function Icon({ name, size = 24, color = colors.primary }: IconProps) {
  const { line, fill, cut } = drawingOf(name);
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {fill && <Path d={fill} fill={color} />}
      {line && <Path d={line} stroke={color} />}
      {cut && <Path d={cut} stroke="white" />}
    </Svg>
  );
}

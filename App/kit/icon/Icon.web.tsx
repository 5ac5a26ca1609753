import { colors } from '@/theme';
import { drawingOf, type IconProps } from './paths';

export default function Icon({ name, size = 24, color = colors.primary }: IconProps) {
  const { line, fill, cut } = drawingOf(name);
  return (
    <svg
      aria-hidden
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={{ flexShrink: 0 }}
    >
      {fill && <path d={fill} fill={color} />}
      {line && <path d={line} stroke={color} />}
      {cut && <path d={cut} stroke="white" />}
    </svg>
  );
}

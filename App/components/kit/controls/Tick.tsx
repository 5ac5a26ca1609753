import { colors } from '@/theme';
import Icon from '../icon/Icon';

interface Props {
  isOn?: boolean;
  /** While it is on. */
  color?: string;
  size?: number;
}

/** The box of a choice that can be ticked. */
export default function Tick({ isOn, color = colors.secondary, size }: Props) {
  return (
    <Icon
      name={isOn ? 'check-box' : 'check-box-outline-blank'}
      size={size}
      color={isOn ? color : colors.primary}
    />
  );
}

import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import Icon from '../icon/Icon';
import type { IconName } from '../icon/paths';

interface Props extends Omit<PressableProps, 'style' | 'children'> {
  icon: IconName;
  /** What a screen reader says. */
  label: string;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** An icon that does something; one smaller than a finger needs a `hitSlop`. */
export default function IconButton({ icon, label, size, color, style, ...props }: Props) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={!!props.disabled}
      {...props}
      style={[styles.button, style]}
    >
      <Icon name={icon} size={size} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ button: { alignItems: 'center', justifyContent: 'center' } });

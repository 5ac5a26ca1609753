import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { space } from '@/theme';
import { fieldFrame } from './fieldFrame';

interface Props extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** Looks like a field and leads to where its value is chosen. */
export default function FieldButton({ disabled, style, ...props }: Props) {
  return (
    <Pressable
      role="button"
      aria-disabled={!!disabled}
      disabled={disabled}
      {...props}
      style={[fieldFrame, styles.field, disabled && styles.disabled, style]}
    />
  );
}

const styles = StyleSheet.create({
  // For a value of two lines.
  field: { paddingVertical: space.sm },
  disabled: { opacity: 0.5 },
});

import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { colors, radii, space } from '@/theme';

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
      style={[styles.field, disabled && styles.disabled, style]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 48,
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.sm,
    backgroundColor: 'white',
  },
  disabled: { opacity: 0.5 },
});

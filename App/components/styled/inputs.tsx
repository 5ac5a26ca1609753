import { StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { colors, fonts, radii, scaling, space } from '@/theme';
import { definedValues } from './definedValues';

interface Props extends TextInputProps {
  color?: TextStyle['color'];
}

const styles = StyleSheet.create({
  text: { color: colors.secondary, fontFamily: fonts.medium, fontSize: 14 },
  input: {
    minHeight: 44,
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.sm,
    backgroundColor: 'white',
  },
  inputReturnRefund: {
    minHeight: 44,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
});

/** A text input in one of the looks above. The caller's style overrides the look. */
const inputAs = (look: keyof typeof styles, { color, style, ...props }: Props) => (
  <TextInput
    {...scaling}
    placeholderTextColor={colors.quiet}
    {...props}
    style={[styles.text, styles[look], definedValues({ color }), style]}
  />
);

export const Input = (props: Props) => inputAs('input', props);
export const InputReturnRefund = (props: Props) => inputAs('inputReturnRefund', props);

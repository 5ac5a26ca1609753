import { StyleSheet } from 'react-native';
import { colors, radii, space } from '@/theme';

/** The frame of a field that a tap opens, with its text and icon side by side. */
export const { fieldFrame } = StyleSheet.create({
  fieldFrame: {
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
});

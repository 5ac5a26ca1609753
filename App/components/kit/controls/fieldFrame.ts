import { StyleSheet } from 'react-native';
import { colors, radii, space } from '@/theme';

/** The frame of a field, with its text and what stands beside it. */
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

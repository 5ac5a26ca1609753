import { StyleSheet } from 'react-native';
import { colors, fonts, noFontPadding, radii, space } from '@/theme';

export const { fieldFrame, typedText } = StyleSheet.create({
  /** The frame of a field, with its text and what stands beside it. */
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
  typedText: {
    ...noFontPadding,
    flex: 1,
    minWidth: 0,
    // Android would add some of its own.
    padding: 0,
    color: colors.secondary,
    fontFamily: fonts.medium,
    // A smaller text makes browsers on phones zoom in.
    fontSize: 16,
    // The browser's own focus ring ignores `outlineWidth`.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});

import { Text, type TextProps } from 'react-native';
import { colors } from './colors';
import { fonts } from './fonts';

/** A text in one family and colour; the caller's style wins over both. */
const styledText = (fontFamily: string, color: string) => {
  const own = { fontFamily, color };
  return function StyledText({ style, ...props }: TextProps) {
    return <Text {...props} style={[own, style]} />;
  };
};

export const PrimaryText = styledText(fonts.regular, colors.primary);
export const SecondaryText = styledText(fonts.regular, colors.secondary);
export const TertiaryText = styledText(fonts.regular, colors.tertiary);
export const ErrorText = styledText(fonts.regular, colors.error);

export const PrimaryTextMedium = styledText(fonts.medium, colors.primary);
export const SecondaryTextMedium = styledText(fonts.medium, colors.secondary);
export const TertiaryTextMedium = styledText(fonts.medium, colors.tertiary);
export const LightTertiaryTextMedium = styledText(fonts.medium, colors.lightTertiary);

export const PrimaryTextBold = styledText(fonts.bold, colors.primary);
export const SecondaryTextBold = styledText(fonts.bold, colors.secondary);
export const TertiaryTextBold = styledText(fonts.bold, colors.tertiary);

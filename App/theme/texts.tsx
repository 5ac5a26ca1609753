import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';
import { colors } from './colors';
import { fonts } from './fonts';
import SaidText from './SaidText';

type TextProps = ComponentProps<typeof Text>;

/** How far texts follow the phone's text size. Each screen must have room for this. */
export const scaling = { maxFontSizeMultiplier: 1.4 };

/** A text in one family and colour; the caller's style wins over both. */
const styles = StyleSheet.create({
  primary: { fontFamily: fonts.regular, color: colors.primary },
  secondary: { fontFamily: fonts.regular, color: colors.secondary },
  tertiary: { fontFamily: fonts.regular, color: colors.tertiary },
  error: { fontFamily: fonts.regular, color: colors.error },
  primaryMedium: { fontFamily: fonts.medium, color: colors.primary },
  secondaryMedium: { fontFamily: fonts.medium, color: colors.secondary },
  tertiaryMedium: { fontFamily: fonts.medium, color: colors.tertiary },
  lightTertiaryMedium: { fontFamily: fonts.medium, color: colors.lightTertiary },
  primaryBold: { fontFamily: fonts.bold, color: colors.primary },
  secondaryBold: { fontFamily: fonts.bold, color: colors.secondary },
  tertiaryBold: { fontFamily: fonts.bold, color: colors.tertiary },
});

/** Phones take the roles "alert" and "status" for mere names: what has one is said. */
const styled = (own: keyof typeof styles, { style, ...props }: TextProps) => {
  const Own = props.role === 'alert' || props.role === 'status' ? SaidText : Text;
  return <Own {...scaling} {...props} style={[styles[own], style]} />;
};

export const PrimaryText = (props: TextProps) => styled('primary', props);
export const SecondaryText = (props: TextProps) => styled('secondary', props);
export const TertiaryText = (props: TextProps) => styled('tertiary', props);
export const ErrorText = (props: TextProps) => styled('error', props);

export const PrimaryTextMedium = (props: TextProps) => styled('primaryMedium', props);
export const SecondaryTextMedium = (props: TextProps) => styled('secondaryMedium', props);
export const TertiaryTextMedium = (props: TextProps) => styled('tertiaryMedium', props);
export const LightTertiaryTextMedium = (props: TextProps) => styled('lightTertiaryMedium', props);

export const PrimaryTextBold = (props: TextProps) => styled('primaryBold', props);
export const SecondaryTextBold = (props: TextProps) => styled('secondaryBold', props);
export const TertiaryTextBold = (props: TextProps) => styled('tertiaryBold', props);

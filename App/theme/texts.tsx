import type { ComponentProps } from 'react';
import { PixelRatio, StyleSheet, Text, type TextStyle } from 'react-native';
import { colors } from './colors';
import { fonts } from './fonts';
import SaidText from './SaidText';
import { translatable } from './translatable';
import WholeWords from './WholeWords';

type TextProps = ComponentProps<typeof Text>;

/** How far texts follow the phone's text size. Each screen must have room for this. */
export const scaling = { maxFontSizeMultiplier: 1.4 };

/** The factor by which the phone's text size enlarges the app's texts. */
export const textScale = Math.min(PixelRatio.getFontScale(), scaling.maxFontSizeMultiplier);

/** Keeps the line breaks of a text, unless the phone enlarges letters: lines end elsewhere then. */
export const dropBreaksIfScaled = (text: string) =>
  textScale > 1 ? text.replace(/ ?\n/g, ' ') : text;

/** Keeps letters in the middle of their line: Android adds room for accents, only above them. */
export const noFontPadding: TextStyle = { includeFontPadding: false };

const look = (fontFamily: string, color: string): TextStyle => ({
  ...noFontPadding,
  // Without this, browsers don't break a long word, such as an e-mail address, but push out what is
  // beside the text.
  minWidth: 0,
  fontFamily,
  color,
});

/** A text in one family and colour; the caller's style wins over both. */
const styles = StyleSheet.create({
  primary: look(fonts.regular, colors.primary),
  secondary: look(fonts.regular, colors.secondary),
  tertiary: look(fonts.regular, colors.tertiary),
  error: look(fonts.regular, colors.error),
  primaryMedium: look(fonts.medium, colors.primary),
  secondaryMedium: look(fonts.medium, colors.secondary),
  tertiaryMedium: look(fonts.medium, colors.tertiary),
  lightTertiaryMedium: look(fonts.medium, colors.lightTertiary),
  primaryBold: look(fonts.bold, colors.primary),
  secondaryBold: look(fonts.bold, colors.secondary),
  tertiaryBold: look(fonts.bold, colors.tertiary),
});

/** Phones don't announce texts with the role "alert" or "status" by themselves: `SaidText` does. */
function partFor({ role }: TextProps) {
  if (role === 'alert' || role === 'status') return SaidText;
  return PixelRatio.getFontScale() > 1 ? WholeWords : Text;
}

const styled = (name: keyof typeof styles, { style, children, ...props }: TextProps) => {
  const TextPart = partFor(props);
  return (
    <TextPart {...scaling} {...props} style={[styles[name], style]}>
      {translatable(children)}
    </TextPart>
  );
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

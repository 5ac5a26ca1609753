import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { colors, fonts, noFontPadding, scaling, space } from '@/theme';
import { given } from './given';

const bold = { fontFamily: fonts.bold };
const dark = { ...bold, color: colors.secondary };
const label: TextStyle = { ...bold, fontSize: 14, textAlign: 'center' };
const before: TextStyle = { fontSize: 12, textDecorationLine: 'line-through' };

const styles = StyleSheet.create({
  text: { ...noFontPadding, fontFamily: fonts.regular, color: colors.primary },
  fontSizeS: { fontSize: 12, lineHeight: 18 },
  fontSizeM: { fontSize: 14, lineHeight: 21 },
  fontSizeL: { fontSize: 16, lineHeight: 24 },
  fontMNoLineHeight: { fontSize: 14 },
  bold: { ...bold, fontSize: 14 },
  headingBold: { ...dark, fontSize: 18, lineHeight: 24 },
  header: { ...dark, fontSize: 16, lineHeight: 22 },
  textModal: { ...dark, fontSize: 16 },
  headerReviewSmall: { ...dark, fontSize: 14 },
  headerReviewLarge: { ...dark, fontSize: 20, lineHeight: 26 },
  ratingText: { fontFamily: fonts.medium, fontSize: 12, marginLeft: space.xs },
  productName: { fontFamily: fonts.medium, fontSize: 14, lineHeight: 20 },
  priceold: before,
  price: { ...dark, fontSize: 16 },
  oldPrice: before,
  discountText: { ...bold, fontSize: 12, color: colors.red },
  priceText: { ...dark, fontSize: 14 },
  buttonFilledText: { ...label, color: 'white' },
  buttonFilledTextDisabled: { ...label, color: colors.quiet },
  buttonFilledTextSmall: { ...label, fontSize: 12, color: 'white' },
  buttonSecondaryOutlineText: { ...label, color: colors.secondary },
  buttonPrimaryOutlineText: label,
  buttonGreyText: label,
  buttonGreyTextSmall: { ...label, fontSize: 12 },
});

/** A text in one of the looks above. The caller's style overrides the look. */
const styled = (look: keyof typeof styles, { style, ...props }: TextProps) => (
  <Text {...scaling} {...props} style={[styles.text, styles[look], style]} />
);

export const FontSizeS = (props: TextProps) => styled('fontSizeS', props);
export const FontSizeM = (props: TextProps) => styled('fontSizeM', props);
export const FontSizeL = (props: TextProps) => styled('fontSizeL', props);
export const FontMNoLineHeight = (props: TextProps) => styled('fontMNoLineHeight', props);

export const Bold = ({
  fontSize,
  color,
  style,
  ...props
}: TextProps & Pick<TextStyle, 'fontSize' | 'color'>) =>
  styled('bold', { ...props, style: [given({ fontSize, color }), style] });

export const HeadingBold = (props: TextProps) => styled('headingBold', props);
export const Header = (props: TextProps) => styled('header', props);
export const TextModal = (props: TextProps) => styled('textModal', props);
export const HeaderReviewSmall = (props: TextProps) => styled('headerReviewSmall', props);
export const HeaderReviewLarge = (props: TextProps) => styled('headerReviewLarge', props);

export const RatingText = ({
  marginLeft,
  marginRight,
  textAlign,
  style,
  ...props
}: TextProps & Pick<TextStyle, 'marginLeft' | 'marginRight' | 'textAlign'>) =>
  styled('ratingText', { ...props, style: [given({ marginLeft, marginRight, textAlign }), style] });

export const ProductName = (props: TextProps) => styled('productName', props);
export const Priceold = (props: TextProps) => styled('priceold', props);
export const Price = (props: TextProps) => styled('price', props);
export const OldPrice = (props: TextProps) => styled('oldPrice', props);
export const DiscountText = (props: TextProps) => styled('discountText', props);
export const PriceText = (props: TextProps) => styled('priceText', props);

export const ButtonFilledText = (props: TextProps) => styled('buttonFilledText', props);
export const ButtonFilledTextDisabled = (props: TextProps) =>
  styled('buttonFilledTextDisabled', props);
export const ButtonFilledTextSmall = (props: TextProps) => styled('buttonFilledTextSmall', props);
export const ButtonSecondaryOutlineText = (props: TextProps) =>
  styled('buttonSecondaryOutlineText', props);
export const ButtonPrimaryOutlineText = (props: TextProps) =>
  styled('buttonPrimaryOutlineText', props);
export const ButtonGreyText = (props: TextProps) => styled('buttonGreyText', props);
export const ButtonGreyTextSmall = (props: TextProps) => styled('buttonGreyTextSmall', props);

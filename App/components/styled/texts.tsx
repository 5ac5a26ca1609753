import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { colors, fonts, noFontPadding, scaling, space } from '@/theme';
import { translatable } from '@/theme/translatable';
import { definedValues } from './definedValues';

const boldText = { fontFamily: fonts.bold };
const darkText = { ...boldText, color: colors.secondary };
const label: TextStyle = { ...boldText, fontSize: 14, textAlign: 'center' };
const before: TextStyle = { fontSize: 12, textDecorationLine: 'line-through' };

const styles = StyleSheet.create({
  text: { ...noFontPadding, fontFamily: fonts.regular, color: colors.primary },
  fontSizeS: { fontSize: 12, lineHeight: 18 },
  fontSizeM: { fontSize: 14, lineHeight: 21 },
  fontSizeL: { fontSize: 16, lineHeight: 24 },
  fontMNoLineHeight: { fontSize: 14 },
  bold: { ...boldText, fontSize: 14 },
  headingBold: { ...darkText, fontSize: 18, lineHeight: 24 },
  header: { ...darkText, fontSize: 16, lineHeight: 22 },
  textModal: { ...darkText, fontSize: 16 },
  headerReviewSmall: { ...darkText, fontSize: 14 },
  headerReviewLarge: { ...darkText, fontSize: 20, lineHeight: 26 },
  ratingText: { fontFamily: fonts.medium, fontSize: 12, marginLeft: space.xs },
  productName: { fontFamily: fonts.medium, fontSize: 14, lineHeight: 20 },
  priceold: before,
  price: { ...darkText, fontSize: 16 },
  oldPrice: before,
  discountText: { ...boldText, fontSize: 12, color: colors.red },
  priceText: { ...darkText, fontSize: 14 },
  buttonFilledText: { ...label, color: 'white' },
  buttonFilledTextDisabled: { ...label, color: colors.quiet },
  buttonFilledTextSmall: { ...label, fontSize: 12, color: 'white' },
  buttonSecondaryOutlineText: { ...label, color: colors.secondary },
  buttonPrimaryOutlineText: label,
  buttonGreyText: label,
  buttonGreyTextSmall: { ...label, fontSize: 12 },
});

/** A text in one of the looks above. The caller's style overrides the look. */
const textAs = (look: keyof typeof styles, { style, children, ...props }: TextProps) => (
  <Text {...scaling} {...props} style={[styles.text, styles[look], style]}>
    {translatable(children)}
  </Text>
);

export const FontSizeS = (props: TextProps) => textAs('fontSizeS', props);
export const FontSizeM = (props: TextProps) => textAs('fontSizeM', props);
export const FontSizeL = (props: TextProps) => textAs('fontSizeL', props);
export const FontMNoLineHeight = (props: TextProps) => textAs('fontMNoLineHeight', props);

export const Bold = ({
  fontSize,
  color,
  style,
  ...props
}: TextProps & Pick<TextStyle, 'fontSize' | 'color'>) =>
  textAs('bold', { ...props, style: [definedValues({ fontSize, color }), style] });

export const HeadingBold = (props: TextProps) => textAs('headingBold', props);
export const Header = (props: TextProps) => textAs('header', props);
export const TextModal = (props: TextProps) => textAs('textModal', props);
export const HeaderReviewSmall = (props: TextProps) => textAs('headerReviewSmall', props);
export const HeaderReviewLarge = (props: TextProps) => textAs('headerReviewLarge', props);

export const RatingText = ({
  marginLeft,
  marginRight,
  textAlign,
  style,
  ...props
}: TextProps & Pick<TextStyle, 'marginLeft' | 'marginRight' | 'textAlign'>) =>
  textAs('ratingText', {
    ...props,
    style: [definedValues({ marginLeft, marginRight, textAlign }), style],
  });

export const ProductName = (props: TextProps) => textAs('productName', props);
export const Priceold = (props: TextProps) => textAs('priceold', props);
export const Price = (props: TextProps) => textAs('price', props);
export const OldPrice = (props: TextProps) => textAs('oldPrice', props);
export const DiscountText = (props: TextProps) => textAs('discountText', props);
export const PriceText = (props: TextProps) => textAs('priceText', props);

export const ButtonFilledText = (props: TextProps) => textAs('buttonFilledText', props);
export const ButtonFilledTextDisabled = (props: TextProps) =>
  textAs('buttonFilledTextDisabled', props);
export const ButtonFilledTextSmall = (props: TextProps) => textAs('buttonFilledTextSmall', props);
export const ButtonSecondaryOutlineText = (props: TextProps) =>
  textAs('buttonSecondaryOutlineText', props);
export const ButtonPrimaryOutlineText = (props: TextProps) =>
  textAs('buttonPrimaryOutlineText', props);
export const ButtonGreyText = (props: TextProps) => textAs('buttonGreyText', props);
export const ButtonGreyTextSmall = (props: TextProps) => textAs('buttonGreyTextSmall', props);

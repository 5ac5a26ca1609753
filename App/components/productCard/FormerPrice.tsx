import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { rupiah } from '@/basics/format';
import { ErrorText, PrimaryText } from '@/theme';

interface Props extends Omit<ComponentProps<typeof PrimaryText>, 'children'> {
  price: number;
  /** In percent; shown after the price. */
  discount?: number;
}

/** A former price. Screen readers don't mention the line through it, so the label says it. */
export default function FormerPrice({ price, discount, style, ...text }: Props) {
  const amount = rupiah(price);
  const words = `Harga sebelumnya ${amount}`;
  if (discount === undefined)
    return (
      <PrimaryText aria-label={words} {...text} style={[styles.struck, style]}>
        {amount}
      </PrimaryText>
    );
  const { allowFontScaling } = text;
  return (
    <PrimaryText aria-label={`${words}, diskon ${discount}%`} {...text} style={style}>
      <PrimaryText allowFontScaling={allowFontScaling} style={styles.struck}>
        {amount}
      </PrimaryText>
      <ErrorText allowFontScaling={allowFontScaling}> ({discount}%)</ErrorText>
    </PrimaryText>
  );
}

const styles = StyleSheet.create({ struck: { textDecorationLine: 'line-through' } });

import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { rupiah } from '@/basics/format';
import { ErrorText, PrimaryText } from '@/theme';

interface Props extends Omit<ComponentProps<typeof PrimaryText>, 'children'> {
  price: number;
  /** In percent; stands behind the price. */
  discount?: number;
}

/** A price that holds no longer: the line through it is only seen, so who listens hears it in words. */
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

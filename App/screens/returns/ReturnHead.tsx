import { StyleSheet, View } from 'react-native';
import { colors, SecondaryTextBold } from '@/theme';
import type { ReturnProduct } from '@/types/returns';
import ReturnedProducts from './ReturnedProducts';
import StepNumbers from './StepNumbers';

interface Props {
  products: ReturnProduct[];
  /** From 0 for the reasons to 4 for the sent return. */
  step: number;
  title: string;
}

/** The returned products and the step numbers. */
export default function ReturnHead({ products, step, title }: Props) {
  return (
    <>
      <ReturnedProducts products={products} />
      <View style={styles.line} />
      <StepNumbers current={step} />
      <SecondaryTextBold role="heading" style={styles.title}>
        {title}
      </SecondaryTextBold>
    </>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: colors.lightGrey },
  title: { fontSize: 18, textAlign: 'center' },
});

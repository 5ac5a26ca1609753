import { StyleSheet, View } from 'react-native';
import { space } from '@/theme';
import type { Multivariants } from '@/types/product';

/** The first colour of a product. */
export default function ProductColorSwatch({ multivariants }: { multivariants?: Multivariants }) {
  const { possible_combinations, extra_information } = multivariants?.attributes ?? {};
  const name = possible_combinations?.color?.[0];
  return (
    <View
      role="img"
      aria-label={name ? `Warna ${name}` : 'Warna'}
      style={[styles.swatch, !!name && { backgroundColor: extra_information?.[`color~${name}`] }]}
    />
  );
}

const styles = StyleSheet.create({
  swatch: { width: 20, height: 20, borderWidth: 1, borderColor: '#CDD7E2', borderRadius: space.xs },
});

import { StyleSheet, View } from 'react-native';
import ProductName from '@/components/productPage/facts/ProductName';
import Shimmer from '@/kit/loading/Shimmer';
import { space } from '@/theme';

interface Props {
  /** The product's name, when the list that opened the page knows it. */
  name?: string;
}

/** Grey shapes below the pictures, in the places of the texts that are still loading. */
export default function ProductLoading({ name }: Props) {
  return (
    <View role="progressbar" accessible aria-label="Memuat produk" style={styles.texts}>
      <Shimmer width="60%" height={14} style={styles.categories} />
      {name ? <ProductName name={name} /> : <Shimmer width="80%" height={27} />}
      <Shimmer width="50%" height={20} />
      <Shimmer width="45%" height={47} />
      <Shimmer width="40%" height={44} style={styles.quantity} />
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { gap: space.sm, padding: space.lg, paddingTop: 0 },
  categories: { marginVertical: 6 },
  quantity: { marginTop: space.sm },
});

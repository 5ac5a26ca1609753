import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import ProductCardList from '@/components/productCard/row/ProductCardList';
import Shimmer from '@/kit/loading/Shimmer';
import FailureLine from '@/kit/page/FailureLine';
import { radii, space } from '@/theme';

interface Props extends ComponentProps<typeof ProductCardList> {
  /** What the failure text calls the products. */
  name: string;
  hasFailed: boolean;
  onRetry: () => void;
}

/** Products that this shopper viewed or wished for, or a placeholder until they have loaded. */
export default function SeenOrWishedProducts({ name, hasFailed, onRetry, ...list }: Props) {
  if (list.products) return <ProductCardList {...list} />;
  return (
    <View style={styles.place}>
      {hasFailed ? (
        <FailureLine text={`${name} belum dapat dimuat`} onRetry={onRetry} />
      ) : (
        <Shimmer height={280} radius={radii.md} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { paddingHorizontal: space.lg, paddingVertical: space.sm },
});

import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import ProductCardList from '@/components/productCard/row/ProductCardList';
import Shimmer from '@/kit/loading/Shimmer';
import FailureLine from '@/kit/page/FailureLine';
import { radii, space } from '@/theme';

interface Props extends ComponentProps<typeof ProductCardList> {
  /** What they are called. */
  name: string;
  hasFailed: boolean;
  onRetry: () => void;
}

/** What this shopper has looked at or wished for, once it is there. */
export default function OwnProducts({ name, hasFailed, onRetry, ...list }: Props) {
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

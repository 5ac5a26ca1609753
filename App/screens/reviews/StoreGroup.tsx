import { StyleSheet, View } from 'react-native';
import type { ReviewTask } from '@/components/reviews/dialog/useReviewForm';
import { colors, radii, SecondaryTextBold, space } from '@/theme';
import type { ReviewGroup } from '@/types/review';
import PurchaseRow from './PurchaseRow';

interface Props {
  group: ReviewGroup;
  onOpen: (task: ReviewTask) => void;
}

/** The purchases from one store. */
export default function StoreGroup({
  group: { store_name: storeName, review_service: service, review_products },
  onOpen,
}: Props) {
  return (
    <View style={styles.card}>
      <SecondaryTextBold role="heading" style={styles.title}>
        {`Dari ${storeName}`}
      </SecondaryTextBold>
      {review_products.map((product) => (
        <PurchaseRow
          key={product.sales_order_item_id}
          product={product}
          onOpen={() => onOpen({ product, service, storeName })}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: space.md,
    marginHorizontal: space.lg,
    marginVertical: space.sm,
    padding: space.md,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
  title: { fontSize: 16 },
});

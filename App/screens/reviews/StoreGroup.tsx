import { StyleSheet } from 'react-native';
import Card from '@/kit/section/Card';
import { SecondaryTextBold, space } from '@/theme';
import type { ReviewGroup, ReviewTask } from '@/types/review';
import { purchaseKey } from './keys';
import PurchaseRow from './PurchaseRow';

interface Props {
  group: ReviewGroup;
  reviewed: 0 | 1;
  onOpen: (task: ReviewTask) => void;
}

/** The purchases from one store. */
export default function StoreGroup({
  group: { store_name: storeName, review_service: service, review_products },
  reviewed,
  onOpen,
}: Props) {
  return (
    <Card style={styles.card}>
      <SecondaryTextBold role="heading" style={styles.title}>
        {`Dari ${storeName}`}
      </SecondaryTextBold>
      {review_products.map((product) => (
        <PurchaseRow
          key={purchaseKey(product)}
          product={product}
          reviewed={reviewed}
          onOpen={() => onOpen({ product, reviewed, service, storeName })}
        />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.lg, marginVertical: space.sm, padding: space.md },
  title: { fontSize: 16 },
});

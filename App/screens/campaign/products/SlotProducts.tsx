import { StyleSheet, View } from 'react-native';
import ProductCell from '@/components/productCard/grid/ProductCell';
import ProductRow from '@/components/productCard/row/ProductRow';
import Button from '@/kit/controls/Button';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import { space } from '@/theme';
import type { SlotListProps } from './slotProps';
import { isRunning, productsOf } from './timeSlots';

interface Props extends SlotListProps {
  isExpanded: boolean;
  /** Null if all products are always shown. */
  onExpandedChange: ((isExpanded: boolean) => void) | null;
}

const SHOWN = 6;

/** The products of a slot, which open only while it runs. */
export default function SlotProducts({
  slot,
  isInRow,
  itmData,
  page,
  isExpanded,
  onExpandedChange,
}: Props) {
  const products = productsOf(slot);
  const card = {
    itmData,
    disabled: !isRunning(slot),
    wishlistRequest: page.toggleWishlist,
    fromZimo: true,
    micrositeName: page.micrositeName,
  };
  if (!products.length) return null;
  if (isInRow) return <ProductRow products={products} card={card} />;
  return (
    <DoubleTapGuard step={isExpanded} style={styles.products}>
      <View style={styles.grid}>
        {products.slice(0, isExpanded ? undefined : SHOWN).map((product, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: editors may repeat a product
          <View key={`${product.url_key} ${index}`} style={styles.cell}>
            <ProductCell {...card} columns={2} itemData={product} />
          </View>
        ))}
      </View>
      {onExpandedChange && products.length > SHOWN && (
        <Button
          kind="outlined"
          title={isExpanded ? 'Tutup' : 'Lihat Semua'}
          onPress={() => onExpandedChange(!isExpanded)}
        />
      )}
    </DoubleTapGuard>
  );
}

const styles = StyleSheet.create({
  products: { gap: space.sm },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: space.md },
  cell: { width: '50%', padding: space.xs },
});

import { StyleSheet, View } from 'react-native';
import { titleCase } from '@/basics/format';
import PageLink from '@/kit/page/PageLink';
import Picture from '@/kit/picture/Picture';
import { colors, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';
import type { ReturnProduct } from '@/types/returns';
import { openProduct } from './openProduct';
import PromoLine from './PromoLine';

/** The returned products as tiles. A tap opens the product page. */
export default function ReturnedProducts({ products }: { products: ReturnProduct[] }) {
  if (!products.length) return null;
  return (
    <View style={styles.block}>
      <SecondaryTextBold role="heading" style={styles.title}>
        Produk yang dikembalikan
      </SecondaryTextBold>
      <View style={styles.tiles}>
        {products.map((product) => (
          <PageLink
            key={product.sales_order_item_id}
            aria-label={titleCase(product.name)}
            onPress={() => openProduct(product)}
            style={styles.tile}
          >
            <Picture path={product.image_url} width={125} height={125} />
            <SecondaryTextMedium style={styles.name}>{titleCase(product.name)}</SecondaryTextMedium>
            {product.promo_items.length > 0 && (
              <PromoLine buy={product.discount_item_qty} get={product.discount_step} />
            )}
          </PageLink>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.md },
  title: { fontSize: 16, textAlign: 'center' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.md },
  tile: { width: 125, gap: space.xs },
  name: {
    paddingTop: space.xs,
    borderTopWidth: 1,
    borderTopColor: colors.lightGrey,
    fontSize: 12,
    lineHeight: 18,
  },
});

import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { rupiah } from '@/basics/format';
import FormerPrice from '@/components/productCard/FormerPrice';
import AddToCartButton from '@/components/productPage/buying/AddToCartButton';
import { usePageContext } from '@/kit/context/PageContext';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import PageLink from '@/kit/page/PageLink';
import Picture from '@/kit/picture/Picture';
import { Navigate } from '@/navigation/NavigationService';
import { setItmOrigin } from '@/shop/analytics';
import { piecePriceOf } from '@/shop/cartLines';
import { MEMBERSHIP, UPGRADE } from '@/shop/memberships';
import {
  colors,
  PrimaryText,
  SecondaryText,
  SecondaryTextBold,
  SecondaryTextMedium,
  space,
} from '@/theme';
import type { OrderItem } from '@/types/order';
import type { OrderPageContext } from '../OrderPageContext';

interface Props {
  item: OrderItem;
  /** The sheet that holds the row, if any. It closes before another page opens. */
  modal?: RefObject<EasyModalRef | null>;
}

/** One product of an order. A tap opens its page; a button puts it into the cart again. */
export default function OrderItemRow({ item, modal }: Props) {
  const { tell } = usePageContext<OrderPageContext>();
  const { sku, url_key, name, qty_ordered } = item;
  const isFree = item.is_free_item !== '0';
  const { selling, former, discount } = piecePriceOf({ prices: item });
  const hasPage = sku !== MEMBERSHIP && (!item.is_extended || item.is_extended === '10');

  const openProduct = () => {
    setItmOrigin('order');
    modal?.current?.setModal(false);
    const itmParameter = { itm_source: 'order', itm_campaign: 'order-detail', itm_term: sku };
    Navigate('ProductDetailPage', { itemData: { url_key }, itmParameter });
  };

  // The sheet would cover the page's message bar.
  const say: OrderPageContext['tell'] = (...call) => {
    modal?.current?.setModal(false);
    tell?.(...call);
  };

  return (
    <View style={[styles.row, isFree && styles.free]}>
      {/* Lies behind the product, not around it: the cart button stays a separate control. */}
      {hasPage && (
        <PageLink aria-label={name} onPress={openProduct} style={StyleSheet.absoluteFill} />
      )}
      <View style={styles.words}>
        <Picture path={item.primary_image_url} width={80} height={80} />
      </View>
      <View style={styles.facts}>
        <View style={styles.words}>
          {isFree && <SecondaryTextBold style={styles.text}>GRATIS</SecondaryTextBold>}
          <SecondaryTextMedium aria-hidden={hasPage} style={styles.text}>
            {name}
          </SecondaryTextMedium>
          {isFree ? (
            <PrimaryText style={styles.small}>Jumlah: {qty_ordered} pc(s)</PrimaryText>
          ) : (
            <>
              {former !== null && (
                <FormerPrice price={former} discount={discount} style={styles.small} />
              )}
              <SecondaryTextBold style={styles.text}>{rupiah(selling ?? 0)}</SecondaryTextBold>
              <PrimaryText style={styles.small}>Jumlah: {qty_ordered}</PrimaryText>
              <SecondaryText style={styles.small}>
                Total Harga:{' '}
                <SecondaryTextBold>
                  {rupiah((selling ?? 0) * Number(qty_ordered))}
                </SecondaryTextBold>
              </SecondaryText>
            </>
          )}
        </View>
        {!isFree && sku !== UPGRADE && (
          <View style={styles.button}>
            <AddToCartButton
              page="purchaseditem"
              payload={{ name }}
              activeVariant={{ sku }}
              quantity={1}
              modal={modal}
              callSnackbar={say}
            />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: space.md,
    paddingVertical: space.md,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  free: {
    marginHorizontal: -space.sm,
    paddingHorizontal: space.sm,
    backgroundColor: colors.notice,
  },
  // Taps beside the button open the product.
  facts: { flex: 1, gap: 2, pointerEvents: 'box-none' },
  words: { gap: 2, pointerEvents: 'none' },
  text: { fontSize: 14, lineHeight: 20 },
  small: { fontSize: 12, lineHeight: 18 },
  button: { alignSelf: 'flex-start', minWidth: 96, marginTop: space.xs },
});

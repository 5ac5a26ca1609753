import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import QuantityStepper, { type QuantityReport } from '@/components/cart/quantity/QuantityStepper';
import { largestQuantityOf } from '@/components/cart/quantity/quantity';
import { isBuyOneGetOne } from '@/components/productCard/facts';
import { useInFront } from '@/kit/page/useInFront';
import { colors, ErrorText, fonts, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';
import { useProductDetail } from '../page/ProductDetailContext';
import NoVoucherNotice from './NoVoucherNotice';

const MESSAGE_TIME = 2500;
/** With this many pieces or fewer, the page says how many are left. */
const LAST_PIECES = 5;

interface Props {
  /** Promotion vouchers don't apply to this product. */
  isLowestPrice?: boolean;
}

/** How many pieces the shopper wants, up to the stock for the chosen district. */
export default function EditQuantity({ isLowestPrice }: Props) {
  const page = useProductDetail();
  const { payload, activeVariant, quantity, maxStock } = page;

  const pieces = maxStock?.max_stock;
  const changeQuantity = ({ qty, errorQty }: Pick<QuantityReport, 'qty' | 'errorQty'>) => {
    if (errorQty && pieces !== undefined)
      page.callSnackbar(`Produk ini hanya tersedia ${pieces} buah`, 'error', MESSAGE_TIME);
    page.setParentState({ quantity: qty });
  };

  // Another variant or district may have fewer pieces than were chosen. A page below another one
  // waits until the shopper sees its message.
  const lower = useEffectEvent((qty: number) => changeQuantity({ qty, errorQty: true }));
  const cap = largestQuantityOf(maxStock);
  const isTooMuch = useInFront() && cap > 0 && Number(quantity) > cap;
  useEffect(() => {
    if (isTooMuch) lower(cap);
  }, [isTooMuch, cap]);

  const isFixed = payload?.events?.[0]?.url_key === 'flash-sale' || pieces === 0;
  const isAlmostGone =
    pieces !== undefined && pieces > 1 && pieces <= LAST_PIECES && !isBuyOneGetOne(activeVariant);
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        {isFixed ? (
          <View style={styles.fixed}>
            <SecondaryTextBold aria-label={`Jumlah ${quantity}`} style={styles.number}>
              {quantity}
            </SecondaryTextBold>
          </View>
        ) : (
          <QuantityStepper
            quantity={quantity}
            maxStock={maxStock}
            activeVariant={activeVariant}
            payload={payload}
            changeQuantity={changeQuantity}
          />
        )}
        {isLowestPrice && !isFixed && <NoVoucherNotice />}
      </View>
      {isAlmostGone && (
        <PrimaryText style={styles.text}>
          <ErrorText style={styles.last}>{`${pieces} stok `}</ErrorText>
          terakhir, beli produk ini sekarang!
        </PrimaryText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  fixed: {
    width: 75,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.sm,
  },
  number: { fontSize: 16 },
  text: { fontSize: 13 },
  last: { fontFamily: fonts.bold },
});

import { useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Icon from '@/components/kit/icon/Icon';
import EasyModal, { type EasyModalRef } from '@/components/kit/modal/EasyModal';
import { colors, ErrorText, fonts, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';
import { useProductDetail } from '../page/ProductDetailContext';
import { isBuyOneGetOne } from '../variants/variantRules';
import QuantityStepper, { type QuantityReport } from './QuantityStepper';
import { capOf } from './quantity';

const MESSAGE_TIME = 2500;
/** So few pieces are worth a word. */
const LAST_PIECES = 5;

interface Props {
  /** No voucher takes anything off this product. */
  isLowestPrice?: boolean;
}

/** How many pieces the shopper wants, up to what the chosen district can get. */
export default function EditQuantity({ isLowestPrice }: Props) {
  const page = useProductDetail();
  const { payload, activeVariant, quantity, maxStock } = page;
  const sheet = useRef<EasyModalRef>(null);

  const left = maxStock?.max_stock;
  const changeQuantity = ({ qty, errorQty }: Pick<QuantityReport, 'qty' | 'errorQty'>) => {
    if (errorQty && left !== undefined)
      page.callSnackbar(`Produk ini hanya tersedia ${left} buah`, 'error', MESSAGE_TIME);
    page.setParentState({ quantity: qty });
  };

  // Another variant may have fewer pieces than were chosen.
  const lower = useEffectEvent((qty: number) => changeQuantity({ qty, errorQty: true }));
  const cap = capOf(maxStock);
  const isTooMuch = cap > 0 && Number(quantity) > cap;
  useEffect(() => {
    if (isTooMuch) lower(cap);
  }, [isTooMuch, cap]);

  const isFixed = payload?.events?.[0]?.url_key === 'flash-sale' || left === 0;
  const isAlmostGone =
    left !== undefined && left > 1 && left <= LAST_PIECES && !isBuyOneGetOne(activeVariant);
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
        {isLowestPrice && !isFixed && (
          <Pressable
            role="button"
            onPress={() => sheet.current?.setModal(true)}
            style={styles.notice}
          >
            <Icon name="ticket" size={20} color={colors.red} />
            <PrimaryText style={styles.text}>Voucher tidak berlaku</PrimaryText>
            <Icon name="information-outline" size={16} />
          </Pressable>
        )}
      </View>
      {isAlmostGone && (
        <PrimaryText style={styles.text}>
          <ErrorText style={styles.last}>{`${left} stok `}</ErrorText>
          terakhir, beli produk ini sekarang!
        </PrimaryText>
      )}
      <EasyModal ref={sheet} size={20} close withPadding title="Voucher Tidak Berlaku">
        <PrimaryText style={styles.explanation}>
          Voucher promo tidak dapat digunakan untuk pembelian produk ini, kecuali voucher penukaran
          poin rewards dan voucher pengembalian dana.
        </PrimaryText>
      </EasyModal>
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
  notice: { flexDirection: 'row', alignItems: 'center', gap: space.xs, minHeight: 44 },
  text: { fontSize: 13 },
  last: { fontFamily: fonts.bold },
  explanation: { paddingHorizontal: space.lg, fontSize: 14, lineHeight: 21 },
});

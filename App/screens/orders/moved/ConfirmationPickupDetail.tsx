import { Image, StyleSheet, View } from 'react-native';
import { formatWithSeparator, rupiah } from '@/basics/format';
import FormerPrice from '@/components/productCard/FormerPrice';
import Picture from '@/kit/picture/Picture';
import { piecePriceOf } from '@/shop/cartLines';
import {
  colors,
  PrimaryText,
  radii,
  SecondaryText,
  SecondaryTextBold,
  space,
  TertiaryTextBold,
} from '@/theme';
import type { ReorderInvoice, ReorderItem } from '@/types/reorder';
import OrderNumber from './OrderNumber';

interface Props {
  invoice: ReorderInvoice;
  orderNo: string;
  email: string;
}

const truck = require('@/assets/images/order-status/diproses-regular-status-detail.webp');

function Item({ item }: { item: ReorderItem }) {
  const { selling, former, discount } = piecePriceOf({ prices: item });
  return (
    <View style={styles.item}>
      <Picture path={item.image_url} width={90} height={90} />
      <View accessible style={styles.facts}>
        <SecondaryText style={styles.small}>{item.name}</SecondaryText>
        {former !== null && <FormerPrice price={former} discount={discount} style={styles.tiny} />}
        <TertiaryTextBold>{rupiah(selling ?? 0)}</TertiaryTextBold>
        <PrimaryText style={[styles.tiny, styles.end]}>Jumlah: {item.qty}</PrimaryText>
      </View>
    </View>
  );
}

/** The products of a moved order, its former store and its new one. */
export default function ConfirmationPickupDetail({ invoice, orderNo, email }: Props) {
  const { order_date, store_origin, store_new, items } = invoice;
  return (
    <>
      <OrderNumber orderNo={orderNo} email={email} />
      <View accessible style={styles.row}>
        <PrimaryText>Tgl Pembelian</PrimaryText>
        <SecondaryTextBold>{formatWithSeparator(order_date)}</SecondaryTextBold>
      </View>
      <View style={styles.box}>
        <View style={styles.head}>
          <Image source={truck} style={styles.truck} />
          <SecondaryTextBold>Pengiriman</SecondaryTextBold>
        </View>
        <View style={styles.stores}>
          <View accessible style={styles.row}>
            <PrimaryText style={styles.small}>Toko Asal</PrimaryText>
            <SecondaryText style={[styles.small, styles.store]}>
              {store_origin.store_name}
            </SecondaryText>
          </View>
          <View accessible style={styles.row}>
            <PrimaryText style={styles.small}>Toko Pengalihan</PrimaryText>
            <SecondaryTextBold style={[styles.small, styles.store]}>
              {store_new.store_name}
            </SecondaryTextBold>
          </View>
        </View>
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: items may repeat and never move
          <Item key={index} item={item} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: space.md },
  box: {
    padding: space.md,
    borderWidth: 2,
    borderColor: '#f5a623',
    borderRadius: radii.sm,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  truck: { width: 39, height: 39 },
  stores: {
    gap: space.xs,
    paddingVertical: space.md,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  store: { flex: 1, textAlign: 'right' },
  item: {
    flexDirection: 'row',
    gap: space.md,
    paddingVertical: space.md,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  facts: { flex: 1, gap: space.xs },
  small: { fontSize: 12 },
  tiny: { fontSize: 10 },
  end: { textAlign: 'right' },
});

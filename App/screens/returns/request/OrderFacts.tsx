import { StyleSheet, View } from 'react-native';
import { formatWithDashSeparator, NumberWithCommas, rupiah } from '@/basics/format';
import FactRow from '@/kit/text/FactRow';
import { colors, space } from '@/theme';
import type { ReturnOrder } from '@/types/returns';

/** When the order was placed and paid, and what it cost. */
export default function OrderFacts({
  order_date,
  payment_date,
  gift_card_amount,
  grand_total,
}: ReturnOrder) {
  return (
    <View style={styles.rows}>
      <FactRow label="Tanggal Pembelian" value={formatWithDashSeparator(order_date)} />
      <FactRow label="Tanggal Pembayaran" value={formatWithDashSeparator(payment_date)} />
      <FactRow
        label="Voucher"
        value={gift_card_amount > 0 ? `- Rp${NumberWithCommas(gift_card_amount)}` : '-'}
      />
      <View style={styles.total}>
        <FactRow isTotal label="Grand Total" value={rupiah(grand_total)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: space.sm },
  total: { paddingTop: space.sm, borderTopWidth: 1, borderTopColor: colors.lightGrey },
});

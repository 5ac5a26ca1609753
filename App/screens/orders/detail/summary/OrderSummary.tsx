import { StyleSheet, View } from 'react-native';
import { formatWithDashSeparator, rupiah } from '@/basics/format';
import AppConfig from '@/config/AppConfig';
import Button from '@/kit/controls/Button';
import FactRow from '@/kit/text/FactRow';
import { openExternal } from '@/platform/openExternal';
import { colors, SecondaryTextMedium, space } from '@/theme';
import type { OnlineOrder } from '@/types/order';

/** The address of the printable invoice. */
const invoicePage = ({ order_no, customer, print_token }: OnlineOrder) => {
  const [orderId, email, token] = [order_no, customer.email, print_token].map(encodeURIComponent);
  return `${AppConfig.baseURLmobile}print-order?hideheaderfooter=true&orderId=${orderId}&email=${email}&print_token=${token}`;
};

/** The order's number, dates and total. */
export default function OrderSummary({ order }: { order: OnlineOrder }) {
  const { payment, shipment } = order;
  const voucher = (Number(order.discount_amount) || 0) + (Number(order.gift_cards_amount) || 0);
  return (
    <View style={styles.rows}>
      <FactRow label="No Pesanan" value={order.order_no} />
      <FactRow
        label="Tgl Pembelian"
        value={payment.created_at && formatWithDashSeparator(order.created_at)}
      />
      {payment.status === 'paid' && (
        <FactRow
          label="Tgl Pembayaran"
          value={formatWithDashSeparator(payment.updated_at || payment.created_at)}
        />
      )}
      <FactRow label="Voucher" value={`- ${rupiah(Math.max(0, voucher))}`} />
      <View style={styles.total}>
        <FactRow isTotal label="Grand Total" value={rupiah(order.grand_total)} />
      </View>
      {order.use_print && (
        <View style={styles.invoice}>
          <SecondaryTextMedium style={styles.invoiceNo}>
            {shipment[0]?.invoice_no}
          </SecondaryTextMedium>
          <Button
            small
            icon="download"
            title="Save Invoice"
            onPress={() => openExternal(invoicePage(order))}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: space.sm },
  total: {
    marginVertical: space.xs,
    paddingVertical: space.md,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.lightGrey,
  },
  invoice: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: space.md,
    rowGap: space.sm,
  },
  invoiceNo: { flexGrow: 1, fontSize: 14 },
});

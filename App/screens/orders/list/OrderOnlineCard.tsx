import { Image, StyleSheet, View } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { dateAndTime, rupiah, titleCase } from '@/basics/format';
import Button from '@/kit/controls/Button';
import Icon from '@/kit/icon/Icon';
import Card from '@/kit/section/Card';
import { Navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import {
  colors,
  PrimaryText,
  SecondaryText,
  SecondaryTextBold,
  SecondaryTextMedium,
  space,
} from '@/theme';
import type { OnlineOrderSummary } from '@/types/order';
import { isExpiredOrCanceled } from '../detail/shipment/facts';
import ReviewButton from '../ReviewButton';

const waitingPicture = require('@/assets/images/domvela/status-pemesanan-pesanan-diterima.png');
const packedPicture = require('@/assets/images/domvela/status-pemesanan-dikemas.png');
const finishedPicture = require('@/assets/images/domvela/status-pemesanan-selesai.png');

const pictures = {
  'Pending Payment': waitingPicture,
  pending: waitingPicture,
  processing: packedPicture,
  hold: packedPicture,
};

/** One order of the list, with buttons to its page and to its reviews. */
export default function OrderOnlineCard({ order }: { order: OnlineOrderSummary }) {
  const email = useAppSelector(({ auth }) => auth.user?.email ?? '');
  const { order_no, review_status } = order;
  const products = order.order_items ?? [];
  return (
    <Card style={styles.card}>
      <View accessible style={[styles.row, styles.wrapping]}>
        <SecondaryTextMedium style={styles.number}>{order_no}</SecondaryTextMedium>
        <SecondaryTextBold style={styles.total}>{rupiah(order.grand_total ?? 0)}</SecondaryTextBold>
      </View>
      <View accessible style={[styles.row, styles.wrapping]}>
        <PrimaryText style={styles.time}>{dateAndTime(order.created_at)}</PrimaryText>
        <View style={styles.status}>
          <SecondaryText style={styles.words}>{titleCase(order.to_render_status)}</SecondaryText>
          {isExpiredOrCanceled(order.status) ? (
            <Icon name="close" size={20} color={colors.red} />
          ) : (
            <Image
              source={entryOf(pictures, order.status) ?? finishedPicture}
              style={styles.picture}
            />
          )}
        </View>
      </View>
      <View style={[styles.row, styles.wrapping, styles.buttons]}>
        <Button
          small
          title="Detail Pesanan"
          label={`Detail pesanan ${order_no}`}
          onPress={() =>
            Navigate('OrderStatusDetail', { orderData: { email, order_id: order_no } })
          }
        />
        {review_status !== 0 && (
          <ReviewButton
            reviewStatus={review_status}
            event={review_status === 2 ? 'PERBARUI_ULASAN' : 'BERI_ULASAN'}
            location="Pesanan Saya"
            skus={products.flatMap(({ sku = [] }) => sku)}
            names={products.flatMap(({ name = [] }) => name)}
          />
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm, marginHorizontal: space.lg, marginVertical: space.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  // With large text two things don't fit on one line.
  wrapping: { flexWrap: 'wrap' },
  number: { flexGrow: 1, fontSize: 15 },
  total: { marginLeft: 'auto', fontSize: 15 },
  time: { fontSize: 12, fontStyle: 'italic' },
  status: {
    flexGrow: 1,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.xs,
  },
  picture: { width: 20, height: 20, resizeMode: 'contain' },
  words: { flexShrink: 1, fontSize: 12, textAlign: 'right' },
  buttons: { marginTop: space.xs },
});

import { Image, StyleSheet, View } from 'react-native';
import { dateAndTime, NumberWithCommas, rupiah } from '@/basics/format';
import Button from '@/kit/controls/Button';
import Card from '@/kit/section/Card';
import { Navigate } from '@/navigation/NavigationService';
import {
  colors,
  PrimaryText,
  SecondaryText,
  SecondaryTextBold,
  SecondaryTextMedium,
  space,
} from '@/theme';
import type { OfflineOrder } from '@/types/receipt';
import type { Extras } from './purchaseExtras';

interface Props {
  purchase: OfflineOrder;
  extras: Extras;
}

const pointPicture = require('@/assets/images/domvela/point_result.webp');

/** One purchase in a store, with buttons to its receipt and to its deliveries. */
export default function PurchaseCard({ purchase, extras }: Props) {
  const { store_name, receive_no, trxdate, amount, point } = purchase;
  const params = { receiptNo: receive_no };
  return (
    <Card style={styles.card}>
      <View style={styles.facts}>
        <View style={styles.row}>
          <SecondaryTextMedium style={styles.store}>{store_name}</SecondaryTextMedium>
          <SecondaryTextBold style={styles.amount}>{rupiah(amount)}</SecondaryTextBold>
        </View>
        <View style={styles.row}>
          <SecondaryText style={styles.text}>{receive_no}</SecondaryText>
          {point > 0 && (
            <View style={styles.points}>
              <Image source={pointPicture} style={styles.pointPicture} />
              <SecondaryTextBold style={styles.point}>
                +{NumberWithCommas(point)}
                <SecondaryTextBold style={styles.unit}> Point</SecondaryTextBold>
              </SecondaryTextBold>
            </View>
          )}
        </View>
        <PrimaryText style={[styles.text, styles.time]}>{dateAndTime(trxdate)}</PrimaryText>
      </View>
      <View style={[styles.row, styles.buttons]}>
        <View style={styles.receipt}>
          {extras.hasReceipt && (
            <Button small title="E-receipt" onPress={() => Navigate('EReceiptPage', params)} />
          )}
        </View>
        {extras.hasJobs && (
          <Button
            small
            title="Pengiriman & Instalasi"
            onPress={() => Navigate('TabViewOrderOfflineDetailList', params)}
          />
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.lg, marginVertical: space.xs },
  facts: { gap: space.xs },
  // With large text two things don't fit on one line.
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: space.sm },
  /** Keeps room for the buttons, which appear one by one once the app knows where they lead. */
  buttons: { minHeight: 36 },
  receipt: { flexDirection: 'row', flexGrow: 1 },
  store: { fontSize: 15 },
  text: { fontSize: 13 },
  time: { fontStyle: 'italic' },
  amount: { marginLeft: 'auto', fontSize: 15 },
  points: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  pointPicture: { width: 15, height: 20, resizeMode: 'contain' },
  point: { fontSize: 13, color: colors.green },
  unit: { fontSize: 11, color: colors.green },
});

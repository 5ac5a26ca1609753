import type { RefObject } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import IconButton from '@/kit/controls/IconButton';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { colors, PrimaryText, SecondaryTextBold, space } from '@/theme';
import type { OnlineOrder, OrderShipment } from '@/types/order';
import TimelineRow from './TimelineRow';
import { timelineOf } from './timeline';

interface Props {
  ref: RefObject<EasyModalRef | null>;
  order: OnlineOrder;
  shipment: OrderShipment;
}

const TITLE = 'Detail Status Pesanan';

/** A page with the history of a shipment, over the order's page. */
export default function OrderTrackingModal({ ref, order, shipment }: Props) {
  return (
    <EasyModal ref={ref} fullSize noRadius label={TITLE}>
      <View style={styles.bar}>
        <IconButton
          icon="arrow-left"
          label="Kembali"
          color={colors.secondary}
          hitSlop={16}
          onPress={() => ref.current?.setModal(false)}
          style={styles.side}
        />
        <View style={styles.middle}>
          <SecondaryTextBold role="heading" style={styles.title}>
            {TITLE}
          </SecondaryTextBold>
          {!!shipment.invoice_no && (
            <PrimaryText style={styles.invoice}>{shipment.invoice_no}</PrimaryText>
          )}
        </View>
        <View style={styles.side} />
      </View>
      <ScrollView contentContainerStyle={styles.rows}>
        {timelineOf(order, shipment).map((entry, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a carrier may send the same entry twice
          <TimelineRow key={index} entry={entry} />
        ))}
      </ScrollView>
    </EasyModal>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingVertical: space.sm,
    paddingHorizontal: space.lg,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  side: { width: 24 },
  middle: { flex: 1, alignItems: 'center' },
  title: { fontSize: 18 },
  invoice: { fontSize: 12 },
  rows: { paddingVertical: space.lg, paddingRight: space.lg },
});

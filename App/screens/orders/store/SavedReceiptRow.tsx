import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import IconButton from '@/kit/controls/IconButton';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import { Navigate } from '@/navigation/NavigationService';
import { useAppDispatch } from '@/store/hooks';
import ReceiptActions from '@/store/orderOfflineNonMember';
import { colors, SecondaryText, SecondaryTextMedium, space } from '@/theme';
import type { SavedReceipt } from '@/types/receipt';

interface Props {
  receipt: SavedReceipt;
  /** Its place in the list. */
  index: number;
}

/** A receipt that was looked up on this phone. */
export default function SavedReceiptRow({ receipt, index }: Props) {
  const dispatch = useAppDispatch();
  const { receiptNo, deliveryOrder } = receipt;
  return (
    // The next row moves up to a removed one's place.
    <DoubleTapGuard step={index} style={styles.row}>
      <View style={styles.receipt}>
        <SecondaryTextMedium>{receiptNo}</SecondaryTextMedium>
        <SecondaryText numberOfLines={1} style={styles.count}>
          {deliveryOrder} Delivery Order
        </SecondaryText>
      </View>
      <View style={styles.actions}>
        <Button
          small
          title="Pengiriman & Instalasi"
          onPress={() => Navigate('TabViewOrderOfflineDetailList', { receiptNo })}
        />
        <IconButton
          icon="close-circle"
          label={`Hapus ${receiptNo}`}
          color={colors.grey}
          hitSlop={10}
          onPress={() => dispatch(ReceiptActions.removeOrder(receipt))}
        />
      </View>
    </DoubleTapGuard>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.sm,
    paddingVertical: space.md,
  },
  receipt: { flexGrow: 1, maxWidth: '100%', gap: space.xs },
  actions: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  count: { fontSize: 13 },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/kit/controls/Button';
import Page from '@/kit/page/Page';
import { usePersistedState } from '@/kit/page/persistedState';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { useChange } from '@/store/useChange';
import { ErrorText, PrimaryText, space } from '@/theme';
import type { OnlineOrder } from '@/types/order';
import { cancelOrder } from './cancelOrder';
import OwnReasonField, { MAX_LENGTH } from './OwnReasonField';
import ReasonList from './ReasonList';

const OTHER = 'Lainnya';

const REASONS = [
  'Ingin mengubah alamat pengiriman',
  'Ingin memasukan/ubah kode voucher',
  'Ingin mengubah jumlah pesanan',
  'Berubah pikiran',
  OTHER,
];

const MIN_LENGTH = 10;
const TOO_SHORT = `Alasan pembatalan pesanan Anda minimal ${MIN_LENGTH} karakter dan maksimal ${MAX_LENGTH} karakter`;

/** Cancels a whole order, once the shopper has said why. */
export default function CancelOrderPage({ navigation, route }: ScreenProps<'CancelOrderPage'>) {
  const [order, setOrder] = useState(route.params?.orderData);
  const { snackbar, tellIfGone } = useMessages(order && `Pesanan ${order.order_no}`);
  const { isSending, failure, send, refuse, clearFailure, next } = useChange(cancelOrder);
  const [reason, setReason] = usePersistedState<string | null>('reason', () => null);
  const [ownReason, setOwnReason] = usePersistedState('own reason', () => '');
  const isOther = reason === OTHER;

  const select = (tappedReason: string) => {
    setReason(tappedReason === reason ? null : tappedReason);
    if (tappedReason !== reason) clearFailure();
  };

  const cancel = () => {
    if (!reason || !order) return;
    trackMixpanel(eventType.BATALKAN_PESANAN, { Reason: reason, Location: 'Pesanan Saya' });
    if (isOther && ownReason.length < MIN_LENGTH) return refuse(TOO_SHORT);
    const change = {
      seen: order,
      reason: { reason: isOther ? ownReason : reason, is_other_reason: isOther },
      onPaid(paidOrder: OnlineOrder) {
        setOrder(paidOrder);
        setReason(null);
      },
    };
    send(change, (failure) => {
      tellIfGone(failure ?? 'Telah dibatalkan');
      if (failure === null) next(() => navigation.goBack());
    });
  };

  return (
    <Page
      scroll
      snackbar={snackbar}
      header={<HeaderComponent back navigation={navigation} />}
      footer={
        <>
          {!!failure && (
            <ErrorText role="alert" style={styles.text}>
              {failure}
            </ErrorText>
          )}
          <Button
            fullWidth
            title="Batalkan Pesanan"
            disabled={!reason}
            busy={isSending}
            onPress={cancel}
          />
        </>
      }
      style={styles.content}
    >
      <View>
        <PrimaryText style={styles.text}>Silakan pilih alasan pembatalan Anda.</PrimaryText>
        <PrimaryText style={styles.text}>
          Tindakan ini akan membatalkan semua barang dalam pesanan dan tidak dapat ditarik kembali.
        </PrimaryText>
      </View>
      <ReasonList reasons={REASONS} selected={reason} onSelect={select} />
      {isOther && <OwnReasonField value={ownReason} onChange={setOwnReason} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.lg, padding: space.lg },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
});

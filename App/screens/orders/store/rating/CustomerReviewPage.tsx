import { StyleSheet, View } from 'react-native';
import { DateParser } from '@/basics/format';
import HeaderComponent from '@/components/header/HeaderComponent';
import { leave } from '@/components/header/leave';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import Page from '@/kit/page/Page';
import { usePersistedState } from '@/kit/page/persistedState';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import ReceiptActions from '@/store/orderOffline';
import { useChange } from '@/store/useChange';
import { colors, SecondaryText, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';
import RatingChoice from './RatingChoice';

const THANKS = 'Review anda berhasil dikirim. Terima Kasih';

/** Asks how the delivery and the installation of a purchase in a store went. */
export default function CustomerReviewPage({
  navigation,
  route,
}: ScreenProps<'CustomerReviewPage'>) {
  const { notrans = '', deliveryDate, installdate } = route.params ?? {};
  const { state, isSending, send } = useChange(ReceiptActions.setSatisfactionRateRequest);
  const { snackbar, tell } = useMessages();
  const [delivery, setDelivery] = usePersistedState('delivery', () => 1);
  const [installation, setInstallation] = usePersistedState('installation', () => 1);
  const [notes, setNotes] = usePersistedState('notes', () => '');

  const close = () => leave(navigation);
  const sendRating = () =>
    send(
      {
        transaction_no: notrans,
        rating_delivery: delivery,
        rating_installation: installation,
        notes,
      },
      (failure) => tell(failure ?? THANKS, failure ? null : close),
    );

  return (
    <Page
      scroll
      snackbar={snackbar}
      header={<HeaderComponent back navigation={navigation} />}
      footer={
        <Button
          fullWidth
          title="Ok"
          busy={isSending}
          disabled={state === 'done'}
          onPress={sendRating}
        />
      }
    >
      <View style={styles.head}>
        <SecondaryTextBold style={styles.title}>Berikan Penilaian</SecondaryTextBold>
        <SecondaryTextMedium>{notrans}</SecondaryTextMedium>
      </View>
      <View style={styles.section}>
        <SecondaryTextBold role="heading" style={styles.title}>
          Pengiriman
        </SecondaryTextBold>
        {!!deliveryDate && <SecondaryText>{DateParser(deliveryDate)}</SecondaryText>}
        <RatingChoice label="Pengiriman" value={delivery} onChange={setDelivery} />
      </View>
      <View style={styles.section}>
        <SecondaryTextBold role="heading" style={styles.title}>
          Instalasi
        </SecondaryTextBold>
        {!!installdate && <SecondaryText>{DateParser(installdate)}</SecondaryText>}
        <RatingChoice label="Instalasi" value={installation} onChange={setInstallation} />
      </View>
      <View style={styles.end}>
        <TextField
          label="Pesan Anda"
          labelInside
          multiline
          numberOfLines={8}
          value={notes}
          onChangeText={setNotes}
          style={styles.notes}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { gap: space.xs, padding: space.lg },
  title: { fontSize: 16 },
  section: {
    gap: space.sm,
    marginBottom: space.lg,
    padding: space.lg,
    backgroundColor: colors.lightBlue,
  },
  end: { padding: space.lg, paddingTop: 0 },
  notes: { minHeight: 160 },
});

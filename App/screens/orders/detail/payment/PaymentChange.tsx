import { StyleSheet, View } from 'react-native';
import type { AppNavigationObject } from '@/navigation/params';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { colors, PrimaryText, SecondaryTextMedium, space } from '@/theme';
import type { OnlineOrder } from '@/types/order';
import { changesLeft } from './changesLeft';

interface Props {
  order: OnlineOrder;
  navigation: AppNavigationObject;
}

/** The link to another payment method, as long as the order allows a change. */
export default function PaymentChange({ order, navigation }: Props) {
  const { cart_id, has_changed_payment, payment } = order;
  if (!changesLeft(has_changed_payment)) return null;
  const change = () => {
    trackMixpanel(eventType.UBAH_METODE_PEMBAYARAN);
    navigation.navigate('ChangePaymentPage', {
      paymentId: cart_id,
      hasChangedPayment: has_changed_payment,
      bankName: payment.va_bank || payment.method,
      paymentType: payment.type,
    });
  };
  return (
    <View style={styles.block}>
      <PrimaryText style={styles.text}>Metode pembayaran tidak sesuai?</PrimaryText>
      <SecondaryTextMedium role="link" onPress={change} style={[styles.text, styles.link]}>
        Ubah metode pembayaran
      </SecondaryTextMedium>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: space.xs },
  text: { fontSize: 14, lineHeight: 21 },
  link: {
    marginVertical: -10,
    paddingVertical: 10,
    color: colors.domvelaBlue,
    textDecorationLine: 'underline',
  },
});

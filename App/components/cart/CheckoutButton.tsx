import { Pressable, StyleSheet, View } from 'react-native';
import { rupiah } from '@/basics/format';
import Button from '@/kit/controls/Button';
import Icon from '@/kit/icon/Icon';
import { AskToSignIn } from '@/navigation/NavigationService';
import type { AppNavigationObject } from '@/navigation/params';
import { measurement } from '@/shop/analytics';
import { billOf, complaintsOf, tickedOf, totalOf } from '@/shop/cartLines';
import { useAppSelector } from '@/store/hooks';
import { useCustomerState } from '@/store/useCustomerState';
import { colors, PrimaryTextMedium, SecondaryTextBold, space } from '@/theme';
import type { Cart } from '@/types/cart';
import { useCartPage } from './CartPageContext';
import { stayingOf } from './cartChanges';
import { reportCheckout } from './reports/viewReports';
import { useCart } from './useCart';
import { useHandOver } from './useHandOver';

interface Props {
  navigation: AppNavigationObject;
  /** The route of the cart's page. */
  route: { params?: { AddToCartButton?: boolean } };
  /** Opens the explanation of the service fee. */
  handleServiceModal: () => void;
}

const CHANGED = 'Keranjang Anda baru saja berubah. Periksa kembali isi dan total belanja Anda.';

/** The bar below the cart: the price of the ticked lines, and the button that opens the payment. */
export default function CheckoutButton({ navigation, route, handleServiceModal }: Props) {
  const handOver = useHandOver();
  const { cart, lines, isLoading, linesNow, settled } = useCart(route.params?.AddToCartButton);
  const { callSnackbarWithAction } = useCartPage();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  // A sign-out resets this: after it, the callback of `handOver` never runs.
  const [isBusy, setIsBusy] = useCustomerState(false);
  const { count, service, total, reason } = totalOf(stayingOf(lines));
  const isGuestCartEmpty = !isSignedIn && !lines.length;
  const fee = `Termasuk biaya layanan ${rupiah(service)}`;

  /** Loads the back end's cart; resolves to null if that fails or the shopper has left the page. */
  const loadLatest = async () => {
    const latest = await settled((failure) => failure && callSnackbarWithAction?.(failure));
    return navigation.isFocused() ? latest : null;
  };

  /** Whether the back end's cart matches what the shopper sees here, and can be paid. */
  const isPayableAsShown = (latestCart: Cart | null) => {
    // Includes what the shopper changed while the back end's cart was loading.
    const currentLines = stayingOf(linesNow());
    const seenComplaints = complaintsOf(cart.data);
    const objection =
      totalOf(currentLines).reason ??
      complaintsOf(latestCart).find((complaint) => !seenComplaints.includes(complaint)) ??
      (billOf(currentLines) === billOf(stayingOf(lines)) ? null : CHANGED);
    if (objection) callSnackbarWithAction?.(objection);
    return !objection;
  };

  const checkout = async () => {
    if (!isSignedIn) return AskToSignIn();
    setIsBusy(true);
    reportCheckout(lines);
    const latest = await loadLatest();
    if (!latest || !isPayableAsShown(latest.cart)) return setIsBusy(false);
    measurement.logEvent('begin_checkout', { currency: 'IDR', value: total });
    handOver(async (failure, openPayment) => {
      // The cart may have changed after it was handed over.
      const newest = failure === null ? await loadLatest() : null;
      setIsBusy(false);
      if (failure !== null) return callSnackbarWithAction?.(failure);
      if (!newest) return;
      // The payment service may already have taken the ticked lines out of the cart.
      const isTaken = !tickedOf(newest.cart?.items ?? []).length;
      if (isTaken || isPayableAsShown(newest.cart)) openPayment();
    });
  };

  return (
    <View style={styles.bar}>
      <View style={styles.amounts}>
        <View>
          <PrimaryTextMedium role="status" style={styles.text}>
            {isLoading
              ? 'Memuat keranjang...'
              : isGuestCartEmpty
                ? 'Masuk untuk mulai berbelanja'
                : (reason ?? `Total (${count} produk)`)}
          </PrimaryTextMedium>
          {!reason && (
            <SecondaryTextBold
              role="status"
              adjustsFontSizeToFit
              numberOfLines={1}
              style={styles.total}
            >
              {rupiah(total)}
            </SecondaryTextBold>
          )}
        </View>
        {service > 0 && (
          <Pressable
            role="button"
            aria-label={`${fee}. Apa itu biaya layanan?`}
            hitSlop={16}
            onPress={handleServiceModal}
            style={styles.service}
          >
            <PrimaryTextMedium style={styles.small}>{fee}</PrimaryTextMedium>
            <Icon name="information-outline" size={14} color={colors.tertiary} />
          </Pressable>
        )}
      </View>
      <Button
        title={isSignedIn ? 'Bayar' : 'Masuk'}
        busy={isBusy}
        disabled={!!reason && !isGuestCartEmpty}
        onPress={checkout}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  amounts: { flex: 1, gap: 2 },
  text: { fontSize: 13, lineHeight: 18 },
  total: { fontSize: 20, lineHeight: 26 },
  service: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  small: { flexShrink: 1, fontSize: 11 },
  button: { minWidth: 108 },
});

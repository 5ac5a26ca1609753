import { useEffect, useRef, useState } from 'react';
import HeaderComponent from '@/components/header/HeaderComponent';
import { SETTLING_MS } from '@/http/lostAnswers';
import { invalidateTags } from '@/http/tags';
import AlertModal from '@/kit/modal/AlertModal';
import EmptyView from '@/kit/page/EmptyView';
import Page from '@/kit/page/Page';
import { useHere } from '@/kit/page/useHere';
import { useInFrontEffect } from '@/kit/page/useInFrontEffect';
import WebPage from '@/kit/page/WebPage';
import { GoBack, Navigate, Replace, ReturnTo } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { backKey } from '@/platform/backKey';
import { canObserveNavigation } from '@/platform/canObserveNavigation';
import { openExternal } from '@/platform/openExternal';
import { paymentCart } from '@/shop/paymentCart';
import { isSafePage } from '@/shop/urls';
import CartActions from '@/store/cart';
import { customerOf } from '@/store/customer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { dimensions } from '@/theme';
import { paymentAddress, paymentEnd } from './payment';

/**
 * The route keys of the payments that were closed. A browser's forward button leads back to them,
 * though their cart may have changed since.
 */
const closedPayments = new Set<string>();

/** The payment service's page. It ends on the order's page, or where the shopper came from. */
export default function PaymentPage({ navigation, route }: ScreenProps<'PaymentPage'>) {
  const dispatch = useAppDispatch();
  const { cart_id, payment_cart_id, changePayment, orderKredivo } = route.params ?? {};
  /** The payment is for the order on the page below, which may have another e-mail address. */
  const isOrder = Boolean(cart_id || changePayment || orderKredivo);
  const email = useAppSelector(
    (state) => (isOrder && state.order.data?.customer.email) || customerOf(state)?.email || '',
  );
  const { whenHere } = useHere();
  const isOver = useRef(false);
  const [tries, setTries] = useState(1);
  const [isLeaveDialogOpen, setIsLeaveDialogOpen] = useState(false);
  const [wasClosed] = useState(() => closedPayments.has(route.key));
  const address = wasClosed ? '' : paymentAddress(route.params);

  // Only the back end knows whether the shopper has paid, so what a payment changes is refetched.
  useEffect(
    () => () => {
      closedPayments.add(route.key);
      invalidateTags(['cart', 'orders', 'profile', 'points', 'vouchers', 'stamps']);
      // The payment service may report the payment to the back end a moment later.
      setTimeout(() => invalidateTags(['cart']), SETTLING_MS);
    },
    [route.key],
  );

  const leave = () => {
    // The phone's cart still holds what was paid in another app, until the cart is refetched.
    dispatch(CartActions.cartUpdateSuccess());
    if (navigation.canGoBack()) GoBack();
    else Replace('CartPage');
  };

  const confirmLeave = () => (address ? setIsLeaveDialogOpen(true) : leave());

  useInFrontEffect(() =>
    backKey.onPress(() => {
      confirmLeave();
      return true;
    }),
  );

  /**
   * Forgets the payment that was begun for the phone's cart. After that of an order, it stays,
   * unless it is the same one: without it, the cart's next hand-over would begin a second payment.
   */
  const forgetCart = async () => {
    const paidId = cart_id ?? payment_cart_id ?? orderKredivo?.cart_id;
    if (!isOrder || paidId === (await paymentCart.id())) paymentCart.forget();
  };

  const showOrders = () => {
    forgetCart();
    Navigate('Order');
  };

  const endIfOver = (url: string) => {
    const end = paymentEnd(url);
    // Phones report each page twice: when it begins to load, and when it has loaded.
    if (!end || isOver.current) return;
    isOver.current = true;
    // Below another page, this one stays until the shopper comes back to it.
    if (end === 'left') whenHere(leave);
    else {
      forgetCart();
      invalidateTags(['orders']);
      const orderData = { order_id: end.order, email };
      whenHere(() => ReturnTo('OrderStatusDetail', { orderData }));
    }
  };

  const continueButton = {
    text: 'Lanjutkan pembayaran',
    onPress: () => setIsLeaveDialogOpen(false),
  };

  /** A page that isn't safe in the app opens in the phone's browser. */
  const shouldLoad = (url: string) => {
    if (isSafePage(url)) return true;
    openExternal(url);
    return false;
  };

  return (
    <Page
      isWebPage
      header={
        <HeaderComponent
          back
          leftAction={confirmLeave}
          refresh
          // Starts again at the payment's first page: once the cart is paid, it leads to the order.
          rightAction={() => setTries(tries + 1)}
        />
      }
    >
      {address ? (
        <WebPage
          key={tries}
          url={address}
          title="Pembayaran"
          isSecret
          shouldLoad={shouldLoad}
          onNavigation={({ url }) => endIfOver(url)}
        />
      ) : (
        <EmptyView
          text="Pembayaran ini tidak dapat dibuka."
          action={{ title: 'Kembali', onPress: leave }}
        />
      )}
      <AlertModal
        modalVisible={isLeaveDialogOpen}
        modalWidth={dimensions.width * 0.85}
        onDismiss={() => setIsLeaveDialogOpen(false)}
        {...(canObserveNavigation(address)
          ? {
              title: 'Tinggalkan pembayaran?',
              message:
                'Yang sudah Anda bayar ada di halaman Order. Pembayaran yang belum selesai dapat Anda lanjutkan nanti.',
              buttons: [
                { buttonPrimary: true, ...continueButton },
                { text: 'Tinggalkan', onPress: leave },
              ],
            }
          : {
              title: 'Sudah membayar?',
              message: 'Halaman Order menunjukkan apakah pembayaran Anda sudah diterima.',
              buttons: [
                { buttonPrimary: true, text: 'Lihat pesanan', onPress: showOrders },
                continueButton,
                { text: 'Belum, tinggalkan', onPress: leave },
              ],
            })}
      />
    </Page>
  );
}

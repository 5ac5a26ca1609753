import { useEffect, useState } from 'react';
import type { CartPageContext } from '@/components/cart/CartPageContext';
import CheckoutButton from '@/components/cart/CheckoutButton';
import { useCart } from '@/components/cart/useCart';
import Update from '@/components/gate/Update';
import HeaderComponent from '@/components/header/HeaderComponent';
import InitStoreNewRetail from '@/components/inStore/session/InitStoreNewRetail';
import ContextProvider from '@/kit/context/PageContext';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import StoreNewRetailActions from '@/store/storeNewRetail';
import CartBody from './CartBody';
import QrModal from './QrModal';
import ServiceFeeModal from './ServiceFeeModal';
import { useCartReports } from './useCartReports';

export default function CartPage({ navigation, route }: ScreenProps<'CartPage'>) {
  const { referrerPage, AddToCartButton } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { lines, isLoading } = useCart(AddToCartButton);
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const { snackbar, tell, tellWithAction } = useMessages();
  const [isFeeOpen, setIsFeeOpen] = useState(false);
  const [areCodesOpen, setAreCodesOpen] = useState(false);

  useEffect(() => {
    dispatch(StoreNewRetailActions.getStoreNewRetail());
  }, [dispatch]);
  useCartReports(referrerPage);

  const hasButton = lines.length > 0 || isLoading || !isSignedIn;

  const context: CartPageContext = {
    callSnackbar: tell,
    callSnackbarWithAction: tellWithAction,
    referrerPage,
  };
  return (
    <ContextProvider value={context}>
      <Page
        header={<HeaderComponent back wishlist pageType="cart-page" navigation={navigation} />}
        footer={
          hasButton && (
            <CheckoutButton
              navigation={navigation}
              route={route}
              handleServiceModal={() => setIsFeeOpen(true)}
            />
          )
        }
        snackbar={snackbar}
        hasMessageCard
      >
        <CartBody
          navigation={navigation}
          route={route}
          onShowCodes={() => setAreCodesOpen(true)}
          hasButton={hasButton}
        />
      </Page>
      <InitStoreNewRetail checkOnly />
      <Update param="cartMaintenance" />
      <QrModal qrModal={areCodesOpen} handleQrModal={() => setAreCodesOpen(false)} />
      <ServiceFeeModal serviceModal={isFeeOpen} handleServiceModal={() => setIsFeeOpen(false)} />
    </ContextProvider>
  );
}

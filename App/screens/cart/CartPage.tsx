import { useEffect, useRef, useState } from 'react';
import { FlatList, View } from 'react-native';
import type { CartPageContext } from '@/components/cart/CartPageContext';
import CartSelectAllHeader from '@/components/cart/CartSelectAllHeader';
import CheckoutButton from '@/components/cart/CheckoutButton';
import { stayingOf } from '@/components/cart/cartChanges';
import ItemCart from '@/components/cart/ItemCart';
import ProductRecommendationCart from '@/components/cart/suggestions/ProductRecommendationCart';
import WishlistCart from '@/components/cart/suggestions/WishlistCart';
import { useCart } from '@/components/cart/useCart';
import { useLeavingLines } from '@/components/cart/useLeavingLines';
import Update from '@/components/gate/Update';
import HeaderComponent from '@/components/header/HeaderComponent';
import InitStoreNewRetail from '@/components/inStore/session/InitStoreNewRetail';
import RecomendationNewretail from '@/components/inStore/session/RecomendationNewretail';
import ContextProvider from '@/kit/context/PageContext';
import RefreshControl from '@/kit/list/RefreshControl';
import Page from '@/kit/page/Page';
import Snackbar from '@/kit/page/Snackbar';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { changeOf, isAvailable, isUnavailable, tickedOf } from '@/shop/cartLines';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import StoreNewRetailActions from '@/store/storeNewRetail';
import CartCoachMark from './CartCoachMark';
import CartLastSeenStrip from './CartLastSeenStrip';
import QrModal from './QrModal';
import QrProductLink from './QrProductLink';
import ServiceFeeModal from './ServiceFeeModal';
import UnavailableItemsBanner from './UnavailableItemsBanner';
import { useCartReports } from './useCartReports';
import { type CartEntry, useRecommendationsInView } from './useRecommendationsInView';

const entries: CartEntry[] = ['lines', 'codes', 'recommendations'];

/** The cart. */
export default function CartPage({ navigation, route }: ScreenProps<'CartPage'>) {
  const { referrerPage } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { cart, lines, isLoading, update, load } = useCart(route.params?.AddToCartButton);
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const isInStore = useAppSelector(({ storeNewRetail }) => Boolean(storeNewRetail.data));
  const { snackbar, tell, tellWithAction } = useMessages();
  const list = useRef<FlatList>(null);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isFeeOpen, setIsFeeOpen] = useState(false);
  const [areCodesOpen, setAreCodesOpen] = useState(false);
  const [unavailableFrom, setUnavailableFrom] = useState<number>();

  useEffect(() => {
    dispatch(StoreNewRetailActions.getStoreNewRetail());
  }, [dispatch]);
  useCartReports(referrerPage);

  const sayRefusal = (refusal: string | null) => {
    if (refusal) tellWithAction(refusal);
  };
  const say = {
    callSnackbar: tell,
    callSnackbarAlert: tell,
    callSnackbarWithAction: tellWithAction,
    referrerPage,
  };
  const { removeLines, moveLines } = useLeavingLines(say);

  const available = lines.filter(isAvailable);
  const ticked = tickedOf(stayingOf(lines));
  const areAllTicked = available.every(({ is_checked }) => is_checked);

  const handleAllChecked = () =>
    update(
      available.map((line) => changeOf(line, { is_checked: !areAllTicked })),
      sayRefusal,
    );
  const deleteCheckedItem = () => removeLines(ticked, 'Cart');
  const onHandleQrModal = () => setAreCodesOpen((isOpen) => !isOpen);
  const onHandleServiceModal = () => setIsFeeOpen((isOpen) => !isOpen);

  const { recommendations, listProps } = useRecommendationsInView(!lines.length);

  const refresh = () => {
    setIsRefreshing(true);
    load((refusal) => {
      setIsRefreshing(false);
      sayRefusal(refusal);
    });
  };

  const parts = {
    lines: (
      <ItemCart
        navigation={navigation}
        route={route}
        onLayout={({ nativeEvent }) => setUnavailableFrom(nativeEvent.layout.y)}
      />
    ),
    codes: <QrProductLink handleQrModal={onHandleQrModal} />,
    recommendations: isInStore ? (
      <RecomendationNewretail navigation={navigation} />
    ) : (
      <>
        <ProductRecommendationCart
          ref={recommendations}
          navigation={navigation}
          referrerPage={referrerPage}
        />
        <WishlistCart navigation={navigation} />
        <CartLastSeenStrip navigation={navigation} />
      </>
    ),
  };

  const context: CartPageContext = {
    ...say,
    cart,
    deleteCheckedItem,
    pageContainer: 'CartPage',
  };
  return (
    <ContextProvider value={context}>
      <Page
        header={
          <HeaderComponent
            back
            wishlist
            pageName="Keranjang Belanja"
            pageType="cart-page"
            navigation={navigation}
          />
        }
        footer={
          (lines.length > 0 || isLoading || !isSignedIn) && (
            <CheckoutButton
              navigation={navigation}
              route={route}
              handleServiceModal={onHandleServiceModal}
            />
          )
        }
      >
        {lines.some(isUnavailable) && (
          <UnavailableItemsBanner
            clickHandle={() => {
              if (unavailableFrom !== undefined)
                list.current?.scrollToOffset({ offset: unavailableFrom });
            }}
          />
        )}
        {(available.length > 0 || isLoading) && (
          <View>
            <CartSelectAllHeader
              isLocked={cart.fetching || isLoading}
              checkbox={areAllTicked}
              rightCompVisible={ticked.some(isAvailable)}
              onPressCheckbox={handleAllChecked}
              onPressDelete={deleteCheckedItem}
              onPressWishlist={() => moveLines(ticked)}
            />
            <CartCoachMark />
          </View>
        )}
        <FlatList
          ref={list}
          keyboardShouldPersistTaps="handled"
          data={entries}
          keyExtractor={(entry) => entry}
          renderItem={({ item }) => parts[item]}
          refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
          {...listProps}
        />
      </Page>
      <InitStoreNewRetail checkOnly />
      <Update param="cartMaintenance" />
      <QrModal qrModal={areCodesOpen} handleQrModal={onHandleQrModal} />
      <ServiceFeeModal serviceModal={isFeeOpen} handleServiceModal={onHandleServiceModal} />
      <Snackbar ref={snackbar} float />
    </ContextProvider>
  );
}

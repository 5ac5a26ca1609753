import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCartPage } from '@/components/cart/CartPageContext';
import CartSelectAllHeader from '@/components/cart/CartSelectAllHeader';
import { stayingOf } from '@/components/cart/cartChanges';
import ItemCart, { type ItemCartRef } from '@/components/cart/ItemCart';
import ProductRecommendationCart from '@/components/cart/suggestions/ProductRecommendationCart';
import WishlistCart from '@/components/cart/suggestions/WishlistCart';
import { useCart } from '@/components/cart/useCart';
import { useIsCartBusy } from '@/components/cart/useIsCartBusy';
import { useLeavingLines } from '@/components/cart/useLeavingLines';
import RecomendationNewretail from '@/components/inStore/session/RecomendationNewretail';
import RefreshControl from '@/kit/list/RefreshControl';
import type { ScreenProps } from '@/navigation/params';
import { changeOf, isBuyable, isUnavailable, tickedOf } from '@/shop/cartLines';
import { useAppSelector } from '@/store/hooks';
import CartCoachMark from './CartCoachMark';
import CartLastSeenStrip from './CartLastSeenStrip';
import QrProductLink from './QrProductLink';
import UnavailableItemsBanner from './UnavailableItemsBanner';
import { useRecommendationsInView } from './useRecommendationsInView';

interface Props extends ScreenProps<'CartPage'> {
  onShowCodes: () => void;
  /** The page's button stands below, and keeps the list above the phone's own buttons. */
  hasButton: boolean;
}

/** The lines of the cart, with the controls for all of them above and recommendations below. */
export default function CartBody({ navigation, route, onShowCodes, hasButton }: Props) {
  const { cart, lines, isLoading, update, load } = useCart(route.params?.AddToCartButton);
  const isBusy = useIsCartBusy();
  const page = useCartPage();
  const { removeLines, moveLines } = useLeavingLines(page);
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const visitedStore = useAppSelector(({ storeNewRetail }) => storeNewRetail.data);
  const { bottom } = useSafeAreaInsets();
  const list = useRef<ItemCartRef>(null);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const hasNothing = !lines.length && !isLoading && (cart.success || cart.errLoad !== null);
  const { recommendations, listProps } = useRecommendationsInView(hasNothing);

  // Ticking a line that is being removed would put it back into the cart.
  const stayingLines = stayingOf(lines);
  const buyableLines = stayingLines.filter(isBuyable);
  const hasUnavailable = lines.some(isUnavailable);
  const tickedLines = tickedOf(stayingLines);
  const areAllTicked = buyableLines.every(({ is_checked }) => is_checked);

  const sayFailure = (failure: string | null) => {
    if (failure) page.callSnackbarWithAction?.(failure);
  };
  const tickAll = () =>
    update(
      buyableLines.map((line) => changeOf(line, { is_checked: !areAllTicked })),
      sayFailure,
    );
  const refresh = () => {
    setIsRefreshing(true);
    load((failure) => {
      setIsRefreshing(false);
      sayFailure(failure);
    });
  };

  return (
    <>
      {hasUnavailable && (
        <UnavailableItemsBanner clickHandle={() => list.current?.showUnavailable()} />
      )}
      {(lines.some(isBuyable) || isLoading) && (
        <View>
          <CartSelectAllHeader
            isLocked={isBusy || isLoading}
            checkbox={areAllTicked}
            rightCompVisible={tickedLines.some(isBuyable)}
            onPressCheckbox={tickAll}
            onPressDelete={() => removeLines(tickedLines, 'Cart')}
            onPressWishlist={() => moveLines(tickedLines)}
          />
          {/* On a low phone both would leave no room for the products. */}
          {!hasUnavailable && <CartCoachMark />}
        </View>
      )}
      <ItemCart
        ref={list}
        route={route}
        end={<QrProductLink handleQrModal={onShowCodes} />}
        ListFooterComponent={
          visitedStore ? (
            // They are loaded anew after a sign-in, and in the next store.
            <RecomendationNewretail
              key={`${customerId} ${visitedStore.store_code}`}
              navigation={navigation}
            />
          ) : (
            <>
              <ProductRecommendationCart
                ref={recommendations}
                navigation={navigation}
                referrerPage={page.referrerPage}
              />
              <WishlistCart navigation={navigation} />
              <CartLastSeenStrip navigation={navigation} />
            </>
          )
        }
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        contentContainerStyle={!hasButton && { paddingBottom: bottom }}
        {...listProps}
      />
    </>
  );
}

import { useEffect, useEffectEvent } from 'react';
import { Navigate } from '@/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';
import ProductStrip, { type StripProps } from './ProductStrip';

const MAX_PRODUCTS = 6;
const itmData = { itm_source: 'wishlist-cart', itm_campaign: 'cart-product-recommendation' };

/** The first products of the wishlist, to be put into the cart. */
export default function WishlistCart(props: StripProps) {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const items = useAppSelector(({ user }) => user.wishlistPagination?.items);
  const isLoading = useAppSelector(
    ({ user }) => user.fetchingWishlistPagination && Boolean(user.wishlist?.skus.length),
  );

  const ask = useEffectEvent(() => {
    if (!items)
      dispatch(UserActions.userGetWishlistRequest({ wishlistFrom: 0, wishlistSize: MAX_PRODUCTS }));
  });
  useEffect(() => {
    if (isSignedIn) ask();
  }, [isSignedIn]);

  if (!items && !isLoading) return null;
  return (
    <ProductStrip
      {...props}
      title="Wujudkan Wishlist kamu!"
      products={items?.slice(0, MAX_PRODUCTS)}
      itmData={itmData}
      page="wishlistcart"
      onShowAll={() => Navigate('WishlistPage')}
    />
  );
}

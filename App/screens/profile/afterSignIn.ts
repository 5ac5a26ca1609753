import { isStoreOnly } from '@/components/productCard/facts';
import type { Destination } from '@/navigation/destination';
import type { ProductParams, ProfileTabParams } from '@/navigation/params';

interface WayBack {
  /** Why a shopper who has come here should sign in. */
  reason: string;
  /** Where the shopper goes after the sign-in; "back" is the screen below. */
  to: Destination | 'back';
  /** The product to put on the wishlist, if a tap on its heart led to the sign-in. */
  wish?: string;
}

type ProductOrPage = NonNullable<ProfileTabParams['fromPDP']>;

const isPage = (opener: ProductOrPage): opener is ProductParams => 'itemData' in opener;

/**
 * What follows a sign-in that another page has asked for; null when the shopper has opened the tab.
 */
export function afterSignIn(params: ProfileTabParams = {}): WayBack | null {
  const { fromPDP, from, itemData, justLogin } = params;
  if (fromPDP) {
    const page: ProductParams = isPage(fromPDP) ? fromPDP : { itemData: fromPDP };
    const product = page.itemData;
    const isWish = from !== 'AddToCartButton';
    return {
      reason: isWish
        ? 'Masuk untuk menyimpan produk pilihan Anda di wishlist.'
        : 'Masuk untuk memasukkan produk ini ke keranjang.',
      to: {
        route: isStoreOnly(product) ? 'ProductDetailPageStore' : 'ProductDetailPage',
        params: page,
      },
      wish: isWish ? product?.variants?.[0]?.sku : undefined,
    };
  }
  if (from === 'VoucherDeals' || from === 'VoucherDealsDetailPage')
    return { reason: 'Masuk untuk mengambil voucher ini.', to: { route: 'VoucherDealsPage' } };
  if (from === 'CartPage')
    return { reason: 'Masuk untuk melanjutkan belanja Anda.', to: { route: 'CartPage' } };
  if (from === 'WishlistPage')
    return { reason: 'Masuk untuk melihat wishlist Anda.', to: { route: 'WishlistPage' } };
  if (from === 'Order')
    return { reason: 'Masuk untuk melihat pesanan Anda.', to: { route: 'Order' } };
  if (from === 'ConfirmationReorder')
    return {
      reason: 'Masuk untuk melanjutkan pesanan Anda.',
      to: { route: 'ConfirmationReorder', params: { itemData } },
    };
  return justLogin ? { reason: 'Masuk untuk melanjutkan belanja di toko.', to: 'back' } : null;
}

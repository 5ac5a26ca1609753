import type { RefObject } from 'react';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import type { SnackbarType } from '@/kit/page/Snackbar';
import type { AppNavigationObject, ProductParams, TrackingOrigin } from '@/navigation/params';
import type { ProductListItem, ProductStock, ProductVariant } from '@/types/product';
import type { TrackedHit } from '@/types/search';

/** The places that have a button for adding a product to the cart. */
export type AddToCartPage =
  | 'reviewrating'
  | 'pickupmodal'
  | 'purchaseditem'
  | 'memberUpgrade'
  | 'shopthelook'
  | 'productrecommendationcart'
  | 'wishlistcart'
  | 'productlastseencartpage'
  | 'relatedproduct';

export interface AddToCartProps {
  /** Missing on product pages, which show a bar instead of a single button. */
  page?: AddToCartPage;
  /** The button is in the list of reviews on a product page. */
  fromReviewRating?: boolean;
  payload?: Partial<ProductListItem> | null;
  activeVariant?: Partial<ProductVariant> | null;
  quantity?: number | string;
  /** With stock in here, the product can be bought even if the variant itself reports none. */
  stock?: ProductStock | null;
  itmData?: TrackingOrigin & { itm_membership?: boolean };
  /** Sent with the cart line instead of the tracking origin. */
  utmParameter?: string;
  buttonText?: string;
  isWishlist?: boolean;
  /** With `page` "memberUpgrade", shows the button for the membership product, too. */
  goToPage?: boolean;
  /** The screen is busy with this product. */
  isLoading?: boolean;
  /** A sheet to close before the cart opens. */
  modal?: RefObject<EasyModalRef | null>;
  /** Closes the list of reviews, so that the page's message is seen. */
  modalHide?: () => void;
  algoliaTrackHit?: TrackedHit;
  navigation?: AppNavigationObject;
  route?: { name: string; params?: ProductParams };
  callSnackbar?: (message: string, type?: SnackbarType, duration?: number) => void;
  callSnackbarWithAction?: (message: string, action: string, onAction?: () => void) => void;
}

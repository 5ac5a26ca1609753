import type { RouteProp } from '@react-navigation/native';
import type { DeliveryPlace } from '@/components/delivery/district/useDistrict';
import { usePageContext } from '@/kit/context/PageContext';
import type { SnackbarType } from '@/kit/page/Snackbar';
import type { AppNavigationObject, Destinations, ProductParams } from '@/navigation/params';
import type { ProductVariant } from '@/types/product';
import type { ProductPageRecord } from './productRecord';
import type { ProductPageActions } from './productRequests';

/** What the shopper has chosen; parts change it through `setParentState`. */
export interface ProductDetailState {
  activeVariant: Partial<ProductVariant> | null;
  quantity: number;
}

/** What a product page hands to its parts. */
export interface ProductDetailContext extends ProductPageRecord, ProductDetailState {
  /** The district that the answers on stock and delivery are for. */
  destination: DeliveryPlace;
  actions: ProductPageActions;
  /** Loads the product again for its current price. */
  refetch: () => void;
  navigation: AppNavigationObject;
  route: Omit<RouteProp<Destinations>, 'params'> & { params?: ProductParams };
  setParentState: (fields: Partial<ProductDetailState>) => void;
  callSnackbar: (message: string, type?: SnackbarType, duration?: number) => void;
  /** Without `onAction` the action leads to the wishlist. */
  callSnackbarWithAction: (message: string, action: string, onAction?: () => void) => void;
  /** Sold in stores only: the page is shorter. */
  nonListingProduct?: boolean;
  /** How many shoppers have the product in their cart. */
  totalInCart?: number;
  showReviewRating?: boolean;
  /** The key of the list with the brand's products, if there is one. */
  url_key?: string;
  /** The list of all reviews; only the page for products sold online has one. */
  showAllReviewRating?: boolean;
  handleShowAllReviewRating?: (open: boolean, source?: string) => void;
}

/**
 * The product page around a part that is used on product pages only. Parts that are used elsewhere
 * too read `usePageContext<ProductDetailContext>()`, where each field may be missing.
 */
export const useProductDetail = () => usePageContext() as ProductDetailContext;

/** The parameters that open the page again after a sign-in, with the variant on the screen. */
export const returnTo = (page: ProductDetailContext): ProductParams => ({
  ...page.route.params,
  chosenSku: page.activeVariant?.sku,
  path: undefined,
  images: undefined,
  video: undefined,
  itemData: page.payload
    ? {
        ...page.payload,
        variants: page.payload.variants.filter((each) => each === page.activeVariant),
      }
    : undefined,
});

import type { StyleProp, ViewStyle } from 'react-native';
import type { TrackingOrigin } from '@/navigation/params';
import type { ProductListItem } from '@/types/product';
import type { VariantRecommendationData } from '@/types/recommendation';
import type { TrackedHit } from '@/types/search';
import type { StoreNewRetailData } from '@/types/store';

export type EventProperties = Record<string, unknown>;

/** What both kinds of product card take. */
export interface CardProps {
  itemData?: ProductListItem;
  /** The origin of the list that the card stands in. */
  itmData?: TrackingOrigin;
  /** The card stands in a two-column list and takes its width from `style`. */
  fromProductList?: boolean;
  noWishlist?: boolean;
  /** Stands for the very variant that the shopper has wished for: this one opens. */
  isWish?: boolean;
  /** Hides what the product costs until its sale begins. */
  hidePrice?: boolean;
  /** A white veil; taps are ignored. */
  disabled?: boolean;
  /** The product takes the place of the screen that the card stands on. */
  replaceNavigation?: boolean;
  /** Gets the message for the shopper after a change of the wishlist. */
  wishlistRequest?: (message: string) => void;
  /** Hears that the shopper takes the wish back; what it returns hears whether that was done. */
  onUnwish?: (item: ProductListItem) => (isMade: boolean) => void;
  /** Shows that message when there is no `wishlistRequest`. */
  callSnackbarWithAction?: (message: string, action: string) => void;

  /** The card shows an item of the recommendation service. */
  vueRecommendation?: boolean;
  variantRecommendationData?: VariantRecommendationData;
  vueAiItem?: { strategy_id?: string };
  /** The card's place in its row, from 0. */
  recommendationIndex?: number;
  algoliaTrackHit?: TrackedHit;

  /** The card stands in a content page of this name. */
  fromZimo?: boolean;
  micrositeName?: string;
  storeNewRetail?: { data?: StoreNewRetailData | null } | null;
  style?: StyleProp<ViewStyle>;
}

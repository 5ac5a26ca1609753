import type { StyleProp, ViewStyle } from 'react-native';
import type { TrackingOrigin } from '@/navigation/params';
import type { ProductListItem } from '@/types/product';
import type { RecommendationOrigin } from '@/types/recommendation';
import type { TrackedHit } from '@/types/search';
import type { StoreNewRetailData } from '@/types/store';

export type EventProperties = Record<string, unknown>;

/** The props of both kinds of product card. */
export interface CardProps {
  itemData?: ProductListItem;
  /** The tracking origin of the list that shows the card. */
  itmData?: TrackingOrigin;
  /** The picture fills the card's width, and the product's first colour is shown. */
  fromProductList?: boolean;
  noWishlist?: boolean;
  /** The card shows a wish: a tap opens the exact variant that the shopper wished for. */
  isWish?: boolean;
  /** Hides what the product costs until its sale begins. */
  hidePrice?: boolean;
  /** A white veil; taps are ignored. */
  disabled?: boolean;
  /** The product's page replaces the screen that shows the card. */
  replaceNavigation?: boolean;
  /** Called with a message for the shopper after a change of the wishlist. */
  wishlistRequest?: (message: string) => void;
  /** Called when the shopper removes the wish; returns a function to call with the outcome. */
  onUnwish?: (item: ProductListItem) => (isMade: boolean) => void;
  /** Shows the message about the wishlist when there is no `wishlistRequest`. */
  callSnackbarWithAction?: (message: string, action: string) => void;

  /** The card shows an item of the recommendation service. */
  vueRecommendation?: boolean;
  variantRecommendationData?: RecommendationOrigin;
  vueAiItem?: { strategy_id?: string };
  /** The card's index in its row. */
  recommendationIndex?: number;
  /** The card shows a search result, which is a variant: a tap opens that exact one. */
  algoliaTrackHit?: TrackedHit;

  /** The card is on a content page, with this name. */
  fromZimo?: boolean;
  micrositeName?: string;
  storeNewRetail?: { data?: StoreNewRetailData | null } | null;
  style?: StyleProp<ViewStyle>;
}

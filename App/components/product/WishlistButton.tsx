import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import {
  eventName,
  measurement,
  pageTypeHelper,
  templateType,
  trackClickEvent,
} from '@/library/analytics';
import { Navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import Loading from '../Loading';
import AlertModal, { ImageName } from '../modal/AlertModal';
import { WishlistView } from '../styled';
import type { CardProps } from './cardProps';
import { skuOf } from './facts';
import { reportWish } from './reportWish';
import { recommendationFields } from './tapProduct';
import { useWish, type WishMethod } from './useWish';

interface Props
  extends Pick<
    CardProps,
    'itemData' | 'variantRecommendationData' | 'vueAiItem' | 'recommendationIndex'
  > {
  /** Gets a text for the shopper when a change has ended, well or not. */
  wishlistButtonPressed?: (message: string, sku: string, method: WishMethod) => void;
  /** Filled whatever the wishlist says. */
  isWishlist?: boolean;
  referrerPage?: string;
}

const filled = require('@/assets/images/domvela/add_wishlist_result.webp');
const outline = require('@/assets/images/domvela/wishlist_result.webp');

/** The heart on a product: in the wishlist or not. */
export default function WishlistButton(props: Props) {
  const { itemData, wishlistButtonPressed, isWishlist, variantRecommendationData } = props;
  const sku = skuOf(itemData);
  const route = useContext(NavigationRouteContext)?.name ?? '';
  const customer = useAppSelector(({ auth }) => auth.user);
  const { isListed, isBusy, change } = useWish(sku);
  const isFilled = isListed || isWishlist;
  // Of the many hearts in a list few ever ask.
  const [isAsking, setIsAsking] = useState<boolean>();

  const press = () => {
    if (!customer) {
      Navigate('Profile', { fromPDP: itemData });
      return;
    }
    trackClickEvent({
      ...recommendationFields(props, customer.customer_id),
      pageType: pageTypeHelper(route),
      templateType: templateType.CAROUSEL,
      eventName: isFilled ? eventName.REMOVE_FROM_WISHLIST : eventName.ADD_TO_WISHLIST,
      fromPage: (variantRecommendationData ?? props).referrerPage,
    });
    if (isFilled) {
      setIsAsking(true);
      return;
    }
    if (itemData) reportWish(itemData, route);
    measurement.logEvent('add_to_wishlist', { items: [{ item_id: sku }] });
    change({ method: 'add' }, wishlistButtonPressed);
  };

  return (
    <>
      <WishlistView
        role="button"
        aria-label={isFilled ? 'Hapus dari wishlist' : 'Tambah ke wishlist'}
        aria-busy={isBusy}
        disabled={isBusy}
        onPress={press}
        hitSlop={{ top: 8, bottom: 8, left: 12, right: 8 }}
        style={styles.button}
      >
        {isBusy ? (
          <Loading size="small" />
        ) : (
          <Image source={isFilled ? filled : outline} style={styles.heart} />
        )}
      </WishlistView>
      {isAsking !== undefined && (
        <AlertModal
          modalVisible={isAsking}
          onDismiss={() => setIsAsking(false)}
          imageName={ImageName.WISHLIST}
          title="Yakin Ingin Menghapus Wishlist Ini?"
          buttons={[
            {
              text: 'Ya',
              buttonPrimary: true,
              onPress: () => {
                setIsAsking(false);
                change({ method: 'delete' }, wishlistButtonPressed);
              },
            },
            { text: 'Batalkan', onPress: () => setIsAsking(false) },
          ]}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 18, backgroundColor: 'rgba(255, 255, 255, 0.85)' },
  heart: { width: 20, height: 20 },
});

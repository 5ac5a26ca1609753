import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { WishlistView } from '@/components/styled';
import Loading from '@/kit/loading/Loading';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import DecorativePicture from '@/kit/picture/DecorativePicture';
import { Navigate } from '@/navigation/NavigationService';
import {
  eventName,
  measurement,
  pageTypeHelper,
  templateType,
  trackClickEvent,
} from '@/shop/analytics';
import type { RootState } from '@/store/records';
import type { CardProps } from '../cardProps';
import { skuOf } from '../facts';
import { recommendationFields } from '../tapProduct';
import { reportWish } from './reportWish';
import { useWish, type WishMethod } from './useWish';

interface Props
  extends Pick<
    CardProps,
    'itemData' | 'onUnwish' | 'variantRecommendationData' | 'vueAiItem' | 'recommendationIndex'
  > {
  /** Called with a message for the shopper when a change has succeeded or failed. */
  wishlistButtonPressed?: (message: string, sku: string, method: WishMethod) => void;
  /** The name of the route that the product is shown on. */
  route?: string;
  /** The heart is always filled. */
  isWishlist?: boolean;
  referrerPage?: string;
}

const filledHeart = require('@/assets/images/domvela/add_wishlist_result.webp');
const outlineHeart = require('@/assets/images/domvela/wishlist_result.webp');

/** The heart on a product, which adds it to the wishlist or removes it. */
export default function WishlistButton(props: Props) {
  const { itemData, wishlistButtonPressed, route = '', variantRecommendationData } = props;
  const sku = skuOf(itemData);
  const nameSuffix = itemData ? `: ${itemData.name}` : '';
  const store = useStore<RootState>();
  const { isListed, isBusy, change } = useWish(sku);
  // Undefined until the dialog first opens: most hearts of a list never need to mount it.
  const [isConfirming, setIsConfirming] = useState<boolean>();

  const press = () => {
    const customer = store.getState().auth.user;
    if (!customer) {
      Navigate('Profile', { fromPDP: itemData });
      return;
    }
    trackClickEvent({
      ...recommendationFields(props, customer.customer_id),
      pageType: pageTypeHelper(route),
      templateType: templateType.CAROUSEL,
      eventName: isListed ? eventName.REMOVE_FROM_WISHLIST : eventName.ADD_TO_WISHLIST,
      fromPage: (variantRecommendationData ?? props).referrerPage,
    });
    if (isListed) {
      setIsConfirming(true);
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
        aria-label={`${isListed ? 'Hapus dari wishlist' : 'Tambah ke wishlist'}${nameSuffix}`}
        aria-busy={isBusy}
        disabled={isBusy}
        onPress={press}
        hitSlop={{ top: 12, bottom: 12, left: 42, right: 42 }}
        style={styles.button}
      >
        {isBusy ? (
          <Loading size="small" />
        ) : (
          <DecorativePicture
            source={isListed || props.isWishlist ? filledHeart : outlineHeart}
            width={20}
            height={20}
          />
        )}
      </WishlistView>
      {isConfirming !== undefined && (
        <AlertModal
          modalVisible={isConfirming}
          onDismiss={() => setIsConfirming(false)}
          imageName={ImageName.WISHLIST}
          title="Yakin Ingin Menghapus Wishlist Ini?"
          buttons={[
            {
              text: 'Ya',
              buttonPrimary: true,
              onPress: () => {
                setIsConfirming(false);
                const settle = itemData && props.onUnwish?.(itemData);
                change({ method: 'delete' }, wishlistButtonPressed, settle);
              },
            },
            { text: 'Batalkan', onPress: () => setIsConfirming(false) },
          ]}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 18, backgroundColor: 'rgba(255, 255, 255, 0.85)' },
});

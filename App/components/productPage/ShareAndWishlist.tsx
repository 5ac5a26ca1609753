import { Pressable, StyleSheet } from 'react-native';
import Icon from '@/kit/icon/Icon';
import Loading from '@/kit/loading/Loading';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import { Navigate } from '@/navigation/NavigationService';
import {
  eventName,
  eventType,
  pageTypeHelper,
  trackClickEvent,
  trackMixpanel,
} from '@/shop/analytics';
import { scanMark } from '@/shop/scanMark';
import { useAppSelector } from '@/store/hooks';
import { colors, PrimaryTextMedium, space } from '@/theme';
import { firstPrice, sellingPrice } from '../productCard/facts';
import { trackWishAdded } from '../productCard/wishlist/reportWish';
import { useWish } from '../productCard/wishlist/useWish';
import { returnTo, useProductDetail } from './page/ProductDetailContext';

interface Props {
  shareLink: () => void;
}

/** The buttons that add the shown variant to the wishlist and share the product. */
export default function ShareAndWishlist({ shareLink }: Props) {
  const page = useProductDetail();
  const { payload, activeVariant, stock, route, callSnackbarWithAction } = page;
  const sku = activeVariant?.sku ?? '';
  const customer = useAppSelector(({ auth }) => auth.user);
  const storeCode = useAppSelector(({ storeNewRetail }) => storeNewRetail.data?.store_code);
  const { isListed, isBusy, change } = useWish(sku);
  if (!payload) return null;

  const wishedProduct = {
    ...payload,
    variants: payload.variants.filter((each) => each === activeVariant),
  };
  const toggle = () => {
    if (!customer) {
      Navigate('Profile', { fromPDP: returnTo(page) });
      return;
    }
    if (!isListed) trackWishAdded(wishedProduct, payload, stock, route.name, true);
    change(
      {
        method: isListed ? 'delete' : 'add',
        isProductScanned: scanMark(route.params?.isScanned),
        storeCodeNewRetail: storeCode ?? '',
      },
      (message) => callSnackbarWithAction(message, 'Lihat Wishlist'),
    );
    trackClickEvent({
      userId: customer.customer_id,
      pageType: pageTypeHelper(route.name),
      productList: [{ product_id: sku, price: sellingPrice(firstPrice(wishedProduct)) || '0' }],
      eventName: isListed ? eventName.REMOVE_FROM_WISHLIST : eventName.ADD_TO_WISHLIST,
    });
  };

  const share = () => {
    trackMixpanel(eventType.SOCIAL_SHARE_BUTTON, {
      'Social Media Name': 'Link Share',
      'Item ID': sku || 'Unknown',
      'Item Name': payload.name?.toLowerCase() || 'Unknown',
    });
    shareLink();
  };

  return (
    <DoubleTapGuard step={isListed} style={styles.row}>
      <Pressable
        role="button"
        aria-label={isListed ? 'Hapus dari wishlist' : 'Tambah ke wishlist'}
        aria-busy={isBusy}
        disabled={isBusy}
        onPress={toggle}
        style={styles.button}
      >
        <PrimaryTextMedium style={styles.text}>Wishlist</PrimaryTextMedium>
        {isBusy ? (
          <Loading size="small" />
        ) : (
          <Icon name={isListed ? 'heart-filled' : 'heart'} size={20} color={colors.error} />
        )}
      </Pressable>
      <Pressable role="button" aria-label="Share produk" onPress={share} style={styles.button}>
        <PrimaryTextMedium style={styles.text}>Share</PrimaryTextMedium>
        <Icon name="share" size={16} color={colors.primary} />
      </Pressable>
    </DoubleTapGuard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.md },
  button: { flexDirection: 'row', alignItems: 'center', gap: space.xs, minHeight: 48 },
  text: { fontSize: 12 },
});

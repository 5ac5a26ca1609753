import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import Icon from '@/kit/icon/Icon';
import PageLink from '@/kit/page/PageLink';
import DecorativePicture from '@/kit/picture/DecorativePicture';
import { showToast } from '@/kit/toast/toasts';
import type { RootState } from '@/store/records';
import { colors, ErrorText, PrimaryText, radii, space } from '@/theme';
import type { ProductListItem } from '@/types/product';
import type { CardProps } from './cardProps';
import { type DeliveryWords, deliveryBadge, firstVariant, inTenths, stockText } from './facts';
import ProductPicture from './ProductPicture';
import RatingStars from './RatingStars';
import { type TapRules, tapProduct } from './tapProduct';
import WishlistButton from './wishlist/WishlistButton';

interface Props<Card extends CardProps> {
  item: ProductListItem;
  card: Card & { isWishlist?: boolean; noBorder?: boolean; referrerPage?: string };
  rules: TapRules<Card>;
  /** Missing when the tile has no badge for fast delivery. */
  deliveryWords?: DeliveryWords;
  pictureMark?: ReactNode;
  /** Name and price. */
  children: ReactNode;
}

const sameDayPicture = {
  source: require('@/assets/images/icon/sameday-instant-delivery-pdp.webp'),
  width: 22,
  height: 22,
};
const instantPicture = {
  source: require('@/assets/images/icon/instant-delivery-pcp.webp'),
  width: 25,
  height: 18,
};

/** What product cards of every kind have in common. */
export default function BaseProductCard<Card extends CardProps>({
  item,
  card,
  rules,
  deliveryWords,
  pictureMark,
  children,
}: Props<Card>) {
  const route = useContext(NavigationRouteContext)?.name ?? '';
  const store = useStore<RootState>();
  const { sku = '', label, images } = firstVariant(item) ?? {};
  const review = item.review?.UVR;
  const stock = stockText(item);
  const delivery = deliveryWords && deliveryBadge(item, deliveryWords, card.algoliaTrackHit);

  const showMessage = (message: string) => {
    if (card.wishlistRequest) card.wishlistRequest(message);
    else if (card.callSnackbarWithAction) card.callSnackbarWithAction(message, 'Lihat Wishlist');
    else showToast(message);
  };

  const fillsTile = card.fromProductList || card.isWishlist;

  return (
    <View style={[styles.tile, card.style]}>
      <PageLink
        disabled={card.disabled}
        onPress={() => {
          const { auth, storeNewRetail } = store.getState();
          tapProduct({ storeNewRetail, ...card }, rules, auth.user?.customer_id);
        }}
        style={({ pressed }) => [styles.product, pressed && styles.pressed]}
      >
        {images && (
          <ProductPicture
            item={item}
            style={[
              styles.picture,
              fillsTile ? styles.square : styles.small,
              card.isWishlist && styles.underlined,
            ]}
          >
            {pictureMark}
          </ProductPicture>
        )}
        <View
          style={[
            styles.texts,
            card.noBorder && styles.flush,
            !images && !card.noWishlist && styles.belowHeart,
          ]}
        >
          {children}
          {!!label && (
            <View style={styles.line}>
              <Icon name="information-outline" size={14} color={colors.error} />
              <ErrorText numberOfLines={2} style={styles.note}>
                {label}
              </ErrorText>
            </View>
          )}
          {!!review?.rating && (
            <RatingStars
              productCard
              rating={inTenths(review.rating).toFixed(1)}
              total={review.total}
            />
          )}
          {!!delivery && (
            <View style={styles.line}>
              {delivery === 'Sameday Delivery' ? (
                <DecorativePicture {...sameDayPicture} />
              ) : (
                <View style={styles.instant}>
                  <DecorativePicture {...instantPicture} />
                </View>
              )}
              <PrimaryText adjustsFontSizeToFit numberOfLines={1} style={styles.note}>
                {delivery}
              </PrimaryText>
            </View>
          )}
          {!!stock && <ErrorText style={styles.note}>{stock}</ErrorText>}
        </View>
      </PageLink>
      {!card.noWishlist && (
        <View style={[styles.corner, !fillsTile && styles.small]}>
          <WishlistButton
            key={sku}
            itemData={item}
            onUnwish={card.onUnwish}
            wishlistButtonPressed={showMessage}
            route={route}
            isWishlist={card.isWishlist}
            variantRecommendationData={card.variantRecommendationData}
            vueAiItem={card.vueAiItem}
            recommendationIndex={card.recommendationIndex}
            referrerPage={card.referrerPage}
          />
        </View>
      )}
      {card.disabled && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden', borderRadius: radii.md, backgroundColor: 'white' },
  product: { flexGrow: 1 },
  pressed: { opacity: 0.8 },
  picture: { alignSelf: 'center', borderRadius: radii.md },
  small: { maxWidth: 150, maxHeight: 150 },
  square: { borderRadius: 0 },
  underlined: { borderBottomWidth: 1, borderBottomColor: colors.lightGrey },
  texts: {
    gap: space.xs,
    paddingHorizontal: space.sm,
    paddingTop: space.sm,
    paddingBottom: space.md,
  },
  flush: { paddingHorizontal: 0 },
  belowHeart: { paddingTop: 52 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  // The picture has empty margins on both sides.
  instant: { marginHorizontal: -5 },
  note: { flexShrink: 1, fontSize: 12, lineHeight: 16 },
  corner: {
    position: 'absolute',
    top: 0,
    width: '100%',
    alignSelf: 'center',
    alignItems: 'flex-end',
    padding: space.sm,
    pointerEvents: 'box-none',
  },
  veil: { backgroundColor: 'white', opacity: 0.7 },
});

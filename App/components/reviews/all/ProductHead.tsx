import { StyleSheet, View } from 'react-native';
import { titleCase } from '@/basics/format';
import Picture from '@/kit/picture/Picture';
import { radii, SecondaryTextMedium, space } from '@/theme';
import RatingStars from '../../productCard/RatingStars';
import AddToCartButton from '../../productPage/buying/AddToCartButton';
import PriceLines from '../../productPage/offer/PriceLines';
import { useProductDetail } from '../../productPage/page/ProductDetailContext';
import type { ReviewedProduct } from './reviewedProduct';

interface Props extends ReviewedProduct {
  onClose: () => void;
  /** The product could not be put into the cart. */
  onFailure: (failure: string) => void;
}

/** The reviewed product with its button for the cart. */
export default function ProductHead({
  name,
  activeVariant,
  route,
  rating,
  onClose,
  onFailure,
}: Props) {
  const { quantity, stock, navigation, callSnackbar, callSnackbarWithAction } = useProductDetail();
  return (
    <View style={styles.head}>
      <View style={styles.product}>
        <Picture
          path={activeVariant?.images?.[0]?.image_url}
          width={120}
          height={120}
          style={styles.picture}
        />
        <View style={styles.facts}>
          <SecondaryTextMedium style={styles.name}>{titleCase(name)}</SecondaryTextMedium>
          <PriceLines variant={activeVariant} unit="% off" />
          <RatingStars rating={rating.average_rating} total={rating.total} />
        </View>
      </View>
      <AddToCartButton
        fromReviewRating
        activeVariant={activeVariant}
        quantity={quantity}
        stock={stock}
        itmData={route.params?.itmParameter}
        algoliaTrackHit={route.params?.algoliaTrackHit}
        navigation={navigation}
        route={route}
        modalHide={onClose}
        callSnackbar={(message, type, duration) =>
          type === 'error' ? onFailure(message) : callSnackbar(message, type, duration)
        }
        callSnackbarWithAction={callSnackbarWithAction}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: space.lg },
  product: { flexDirection: 'row', gap: space.lg },
  picture: { borderRadius: radii.md },
  facts: { flex: 1, justifyContent: 'center', gap: space.sm },
  name: { fontSize: 15, lineHeight: 20 },
});

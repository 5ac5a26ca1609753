import { StyleSheet } from 'react-native';
import Button from '@/kit/controls/Button';
import { colors } from '@/theme';
import type { AddToCartPage, AddToCartProps } from './addToCartProps';
import { faceOf } from './buttonFace';
import SoldOutBox from './SoldOutBox';
import { useAddToCart } from './useAddToCart';

const pagesWithLargeButton: (AddToCartPage | undefined)[] = [
  'reviewrating',
  'pickupmodal',
  'memberUpgrade',
  'shopthelook',
];

/** A single button that puts a product into the cart to be delivered. */
export default function PlainAddToCartButton(props: AddToCartProps) {
  const { activeVariant, stock, buttonText, isWishlist, goToPage } = props;
  const page = props.fromReviewRating ? 'reviewrating' : props.page;
  const { add, isAdding, isCartBusy } = useAddToCart(props);
  const face = faceOf({ page, activeVariant, stock, buttonText, goToPage });
  if (!face) return null;
  const name = props.payload?.name;
  const isLarge = pagesWithLargeButton.includes(page);
  if (!face.isOffered) return <SoldOutBox title={face.label} large={isLarge} />;
  const isBusy = isAdding || props.isLoading;
  const isWaiting = !isBusy && isCartBusy;
  return (
    <Button
      title={face.label}
      label={name ? `${face.label}: ${name}` : face.label}
      kind={(isLarge || isWishlist) && !isWaiting ? 'filled' : 'outlined'}
      small={!isLarge}
      fullWidth
      busy={isBusy}
      disabled={isWaiting}
      onPress={() => add()}
      style={[
        page === 'pickupmodal' && styles.pickup,
        !isLarge && styles.edge,
        isWaiting && styles.waiting,
      ]}
      textStyle={[
        isLarge && page !== 'shopthelook' && styles.largeText,
        isWaiting && styles.waitingText,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  pickup: { width: '40%' },
  edge: { borderColor: colors.secondary },
  waiting: { borderColor: colors.primary, opacity: 1 },
  largeText: { fontSize: 16 },
  waitingText: { color: colors.primary },
});

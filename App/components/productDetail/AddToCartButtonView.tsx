import { StyleSheet } from 'react-native';
import { colors, PrimaryTextMedium, radii, space } from '@/theme';
import Button from '../Button';
import type { AddToCartPage } from './addToCartProps';
import { type FaceProps, faceOf } from './buttonFace';

interface Props extends FaceProps {
  /** This button's product is on its way into the cart. */
  loading?: boolean;
  /** The cart is busy with something else. */
  disabled?: boolean;
  /** Filled. */
  isWishlist?: boolean;
  onClickBuyNow: () => void;
}

const large: (AddToCartPage | undefined)[] = [
  'reviewrating',
  'pickupmodal',
  'memberUpgrade',
  'shopthelook',
];

export default function AddToCartButtonView(props: Props) {
  const { page, loading, disabled, isWishlist, onClickBuyNow } = props;
  const face = faceOf(props);
  if (!face) return null;
  if (!face.isOffered)
    return <PrimaryTextMedium style={styles.soldOut}>{face.label}</PrimaryTextMedium>;
  const isLarge = large.includes(page);
  return (
    <Button
      title={face.label}
      kind={isLarge || isWishlist ? 'filled' : 'outlined'}
      small={!isLarge}
      fullWidth
      busy={loading}
      disabled={!loading && disabled}
      onPress={onClickBuyNow}
      style={page === 'pickupmodal' && styles.pickup}
    />
  );
}

const styles = StyleSheet.create({
  pickup: { width: '40%' },
  soldOut: {
    paddingVertical: space.sm,
    borderRadius: radii.sm,
    textAlign: 'center',
    fontSize: 13,
    color: colors.quiet,
    backgroundColor: colors.blueBackground,
  },
});

import { StyleSheet } from 'react-native';
import Button from '@/components/kit/controls/Button';
import { colors } from '@/theme';
import type { AddToCartPage } from './addToCartProps';
import { type FaceProps, faceOf } from './buttonFace';
import SoldOutBox from './SoldOutBox';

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
  const isLarge = large.includes(page);
  if (!face.isOffered) return <SoldOutBox title={face.label} large={isLarge} />;
  const isWaiting = !loading && disabled;
  return (
    <Button
      title={face.label}
      kind={(isLarge || isWishlist) && !isWaiting ? 'filled' : 'outlined'}
      small={!isLarge}
      fullWidth
      busy={loading}
      disabled={isWaiting}
      onPress={onClickBuyNow}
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

import { StyleSheet, View } from 'react-native';
import Loading from '@/kit/loading/Loading';
import { isCartPending } from '@/store/cart';
import { useAppSelector } from '@/store/hooks';
import { colors, dimensions, PrimaryTextBold } from '@/theme';

const SIZE = dimensions.width * 0.05;

/** How much is in the cart, at the corner of a cart button. */
export default function CartBadge({ count }: { count: number }) {
  const isLoading = useAppSelector(({ cart }) => isCartPending(cart));
  return (
    <View style={styles.badge}>
      {isLoading ? (
        <Loading size="small" color="white" style={styles.loading} />
      ) : (
        <PrimaryTextBold allowFontScaling={false} style={styles.count}>
          {count}
        </PrimaryTextBold>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 2,
    right: 0,
    minWidth: SIZE,
    height: SIZE,
    paddingHorizontal: 4,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.red,
  },
  /** Keeps the badge round. */
  loading: { width: SIZE - 8, transform: [{ scale: 0.6 }] },
  count: { color: 'white', fontSize: 12 },
});

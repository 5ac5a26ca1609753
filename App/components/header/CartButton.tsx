import { Pressable, StyleSheet, View } from 'react-native';
import { Navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { colors, PrimaryTextBold } from '@/theme';
import Icon from '../icon/Icon';
import Loading from '../Loading';
import type { HeaderProps } from './headerProps';

interface Props extends Pick<HeaderProps, 'itmData' | 'pageType'> {
  color: string;
}

function referrerPage(pageType = '') {
  if (pageType.includes('wishlist')) return 'Wishlist Page';
  return pageType.includes('zimo') ? 'Microsite Page' : 'PCP';
}

export default function CartButton({ itmData = {}, pageType, color }: Props) {
  const { data, fetching } = useAppSelector((state) => state.cart);
  const count = data?.total_qty ?? 0;
  return (
    <Pressable
      role="button"
      aria-label={`Keranjang, ${count} barang`}
      onPress={() => Navigate('CartPage', { itmData, referrerPage: referrerPage(pageType) })}
      style={styles.button}
    >
      <Icon name="cart" size={26} color={color} />
      <View style={styles.badge}>
        {fetching ? (
          <Loading size="small" color="white" style={styles.loading} />
        ) : (
          <PrimaryTextBold allowFontScaling={false} style={styles.count}>
            {count}
          </PrimaryTextBold>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 2,
    right: 0,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.red,
  },
  loading: { transform: [{ scale: 0.6 }] },
  count: { color: 'white', fontSize: 10 },
});

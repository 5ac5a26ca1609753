import { Pressable, StyleSheet } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { Navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import CartBadge from './CartBadge';
import { cartCount } from './cartCount';
import type { HeaderProps } from './headerProps';

interface Props extends Pick<HeaderProps, 'itmData' | 'pageType'> {
  color: string;
}

function referrerPage(pageType = '') {
  if (pageType.includes('wishlist')) return 'Wishlist Page';
  return pageType.includes('zimo') ? 'Microsite Page' : 'PCP';
}

export default function CartButton({ itmData = {}, pageType, color }: Props) {
  const count = useAppSelector(cartCount);
  return (
    <Pressable
      role="button"
      aria-label={`Keranjang, ${count} barang`}
      hitSlop={2}
      onPress={() => Navigate('CartPage', { itmData, referrerPage: referrerPage(pageType) })}
      style={styles.button}
    >
      <Icon name="cart" size={26} color={color} />
      <CartBadge count={count} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});

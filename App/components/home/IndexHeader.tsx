import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Icon from '@/kit/icon/Icon';
import type { IconName } from '@/kit/icon/paths';
import { useScreenReaderStart } from '@/kit/page/screenReaderStart';
import { Navigate } from '@/navigation/NavigationService';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { useAppSelector } from '@/store/hooks';
import { colors, dimensions, shadow } from '@/theme';
import { pointable } from '../coachMarks/controls';
import CartBadge from '../header/CartBadge';
import { homeCartCount } from '../header/cartCount';
import SearchEntry from '../header/SearchEntry';

const DISC = dimensions.width * 0.085;

/** Large enough for a finger, together with its `hitSlop`. */
const BUTTON = 40;

interface ButtonProps {
  icon: IconName;
  label: string;
  /** On the coloured bar the button is a plain white icon, else a white disc. */
  isOnBar: boolean;
  onPress: () => void;
  children?: ReactNode;
}

function RoundButton({ icon, label, isOnBar, onPress, children }: ButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={{ top: 4, bottom: 4 }}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <View ref={pointable(icon)} style={[styles.sign, !isOnBar && [styles.disc, shadow]]}>
        <Icon
          name={icon}
          size={dimensions.width * (isOnBar ? 0.07 : 0.05)}
          color={isOnBar ? 'white' : colors.secondary}
        />
        {children}
      </View>
    </Pressable>
  );
}

function openWishlist() {
  trackMixpanel(eventType.MY_ACCOUNT, { Name: 'Wishlist' });
  trackMixpanel(eventType.VIEW_WISHLIST, { Location: 'Profile' });
  Navigate('WishlistPage', { referrerPage: 'Homepage' });
}

interface Props {
  /** The page has been scrolled, so the bar gets a background. */
  isScroll: boolean;
}

/** The bar over the top of the home tab. */
export default function IndexHeader({ isScroll }: Props) {
  const { top } = useSafeAreaInsets();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const count = useAppSelector(homeCartCount);
  const start = useScreenReaderStart();
  return (
    <View style={[styles.bar, { paddingTop: top + 15 }, isScroll && [styles.background, shadow]]}>
      <SearchEntry
        ref={start}
        scan
        scanColor={colors.primary}
        onPress={() => Navigate('SearchPage', { referrerPage: 'Home Page' })}
        style={[styles.search, !isScroll && shadow]}
      />
      <RoundButton icon="heart" label="Wishlist" isOnBar={isScroll} onPress={openWishlist} />
      <RoundButton
        icon="cart"
        label={`Keranjang, ${count} barang`}
        isOnBar={isScroll}
        onPress={() => Navigate('CartPage', { itmData: {}, referrerPage: 'Home Page' })}
      >
        <View style={styles.badge}>
          <CartBadge count={count} />
        </View>
      </RoundButton>
      <RoundButton
        icon="bell"
        label="Notifikasi"
        isOnBar={isScroll}
        onPress={() => Navigate(isSignedIn ? 'NotificationPage' : 'Profile')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 10,
    paddingRight: 6,
    paddingBottom: 12,
  },
  background: { backgroundColor: colors.secondary },
  search: { flex: 1, marginRight: 2 },
  button: { width: BUTTON, height: BUTTON, alignItems: 'center', justifyContent: 'center' },
  sign: { width: DISC, height: DISC, alignItems: 'center', justifyContent: 'center' },
  disc: { borderRadius: DISC / 2, backgroundColor: 'white' },
  pressed: { opacity: 0.6 },
  badge: { position: 'absolute', top: -7, right: -5 },
});

import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenReaderStart } from '@/kit/page/screenReaderStart';
import { Navigate } from '@/navigation/NavigationService';
import StatusBarTexts from '@/platform/StatusBarTexts';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { colors, dimensions, PrimaryTextBold, shadow, space } from '@/theme';
import CartButton from './CartButton';
import HeaderButton from './HeaderButton';
import HelpButton from './HelpButton';
import type { HeaderProps } from './headerProps';
import { leave } from './leave';
import ScanButton from './ScanButton';
import SearchEntry from './SearchEntry';

const whiteLogo = require('@/assets/images/mondavio-logo-copy.webp');
const blueLogo = require('@/assets/images/domvela/domvela-logo.webp');

interface RegionProps extends HeaderProps {
  color: string;
}

function Left({ back, home, leftAction, navigation, color }: RegionProps) {
  if (back)
    return (
      <HeaderButton
        icon="arrow-left"
        label="Kembali"
        color={color}
        onPress={leftAction ?? (() => leave(navigation))}
      />
    );
  if (home)
    return <HeaderButton icon="home" label="Home" color={color} onPress={() => Navigate('Home')} />;
  return <View style={styles.blank} />;
}

/** About how many letters fit into one line between the two buttons. */
const LETTERS_PER_LINE = (dimensions.width - 120) / 10.5;

function Middle({ color, ...props }: RegionProps) {
  const start = useScreenReaderStart();
  const {
    children,
    stickyHeaderHome,
    scrollEventY = 0,
    search,
    searchBarcode,
    pageName,
    logo,
    withoutBoxShadow,
  } = props;
  const brand = (
    <View style={styles.middle}>
      <Image
        ref={start}
        source={withoutBoxShadow ? blueLogo : whiteLogo}
        accessible
        aria-label="Domvela"
        style={styles.logo}
      />
    </View>
  );
  if (children) return <View style={styles.middle}>{children}</View>;
  if (stickyHeaderHome)
    return scrollEventY > 0 ? (
      <View style={styles.middle}>
        <SearchEntry {...props} scan inWords style={[styles.sticky, { opacity: scrollEventY }]} />
      </View>
    ) : (
      brand
    );
  if (search !== undefined)
    return <SearchEntry ref={start} {...props} scan={searchBarcode} style={styles.middle} />;
  if (pageName)
    return (
      <PrimaryTextBold
        ref={start}
        role="heading"
        allowFontScaling={false}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
        numberOfLines={2}
        style={[
          styles.title,
          pageName.length > LETTERS_PER_LINE && styles.longTitle,
          styles.middle,
          { color },
        ]}
      >
        {pageName}
      </PrimaryTextBold>
    );
  return logo ? brand : <View style={styles.middle} />;
}

function Right(props: RegionProps) {
  const {
    barcode,
    cartIcon,
    close,
    refresh,
    wishlist,
    filter,
    help,
    rightAction,
    navigation,
    color,
  } = props;
  if (barcode) return <ScanButton color={color} />;
  if (cartIcon) return <CartButton {...props} />;
  if (close)
    return (
      <HeaderButton
        icon="close-circle"
        label="Tutup"
        color={color}
        onPress={rightAction ?? (() => leave(navigation))}
      />
    );
  if (refresh)
    return <HeaderButton icon="refresh" label="Muat ulang" color={color} onPress={rightAction} />;
  if (wishlist)
    return (
      <HeaderButton
        icon="heart"
        label="Wishlist"
        color={color}
        onPress={() => {
          Navigate('WishlistPage', { referrerPage: 'Cart Page' });
          trackMixpanel(eventType.VIEW_WISHLIST, { Location: 'Cart' });
        }}
      />
    );
  if (filter)
    return <HeaderButton icon="sliders" label="Filter" color={color} onPress={rightAction} />;
  if (help) return <HelpButton color={color} />;
  return <View style={styles.blank} />;
}

/** The bar at the top of a screen: a region to the left, one in the middle, one to the right. */
export default function HeaderBar(props: HeaderProps) {
  const { top } = useSafeAreaInsets();
  const screen = useContext(NavigationContext);
  const { withoutBoxShadow, noSafeHeader, navigation = screen } = props;
  const color = withoutBoxShadow ? colors.secondary : 'white';
  return (
    <View
      style={[
        styles.bar,
        withoutBoxShadow ? styles.plain : shadow,
        { paddingTop: space.xs + (noSafeHeader ? 0 : top) },
      ]}
    >
      <StatusBarTexts color={withoutBoxShadow ? 'dark' : 'light'} />
      <Left {...props} navigation={navigation} color={color} />
      <Middle {...props} color={color} />
      <Right {...props} navigation={navigation} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    // The buttons have a large `hitSlop`, which must not reach into the page.
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.sm,
    paddingBottom: space.xs,
    backgroundColor: colors.secondary,
  },
  plain: { backgroundColor: 'white' },
  blank: { width: 44, height: 44 },
  middle: { flex: 1 },
  sticky: { alignSelf: 'center', width: dimensions.width * 0.55 },
  title: { fontSize: 19, textAlign: 'center' },
  logo: {
    alignSelf: 'center',
    width: dimensions.width * 0.55,
    height: dimensions.width * 0.1,
    resizeMode: 'contain',
  },
  longTitle: { fontSize: 16, lineHeight: 19 },
});

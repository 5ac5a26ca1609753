import { Image, Pressable, StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import StoreLocation from '@/components/inStore/StoreLocation';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { colors, dimensions, PrimaryText, SecondaryTextBold, space } from '@/theme';
import CurrentOffers from './CurrentOffers';
import { useCurrentOffers } from './useCurrentOffers';

/** The nearest stores and what they offer, as a tab and as a page of its own. */
export default function StoreLocator({
  navigation,
  route,
}: ScreenProps<'NearestStores'> | ScreenProps<'Store Locator'>) {
  const isTab = route.name === 'Store Locator';
  const offers = useCurrentOffers();
  return (
    <Page
      scroll
      aboveTabBar={isTab}
      header={<HeaderComponent back={!isTab} navigation={navigation} />}
    >
      <Pressable
        role="link"
        aria-label="Cara Scan & Shop"
        onPress={() => navigation.navigate('ScanAndShopInfo')}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Image
          source={require('@/assets/images/domvela/ScanAndShop/banner_scan_and_shop.webp')}
          style={styles.banner}
        />
      </Pressable>
      <View style={styles.introduction}>
        <SecondaryTextBold role="heading" style={styles.title}>
          Pelayanan Mandiri di Store Terdekat
        </SecondaryTextBold>
        <PrimaryText style={styles.text}>
          Pilih store yang ingin Anda kunjungi, cari barang yang Anda inginkan & scan barcodenya.
        </PrimaryText>
      </View>
      <StoreLocation title="nearest-stores">
        {offers.length > 0 && <CurrentOffers offers={offers} />}
      </StoreLocation>
    </Page>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  banner: { width: dimensions.width, height: (dimensions.width * 238) / 748 },
  introduction: {
    gap: space.xs,
    margin: space.lg,
    paddingBottom: space.lg,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  title: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
  text: { fontSize: 13, lineHeight: 19, textAlign: 'center' },
});

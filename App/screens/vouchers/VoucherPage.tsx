import { Image, Pressable, StyleSheet } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { SecondaryTextBold, space } from '@/theme';

const kinds = [
  {
    label: 'Voucher toko, dipakai di kasir',
    picture: require('@/assets/images/domvela/store-voucher.webp'),
    route: 'VoucherRedeemPage',
  },
  {
    label: 'Voucher online, dipakai di aplikasi',
    picture: require('@/assets/images/domvela/online-voucher.webp'),
    route: 'TabViewOnlineVoucher',
  },
] as const;

/** Leads to the customer's vouchers for stores and to those for the app. */
export default function VoucherPage({ navigation }: ScreenProps<'VoucherPage'>) {
  return (
    <Page scroll header={<HeaderComponent back navigation={navigation} />} style={styles.page}>
      <SecondaryTextBold role="heading" style={styles.title}>
        Pilih Tipe Voucher
      </SecondaryTextBold>
      {kinds.map(({ label, picture, route }) => (
        <Pressable
          key={route}
          role="button"
          aria-label={label}
          onPress={() => navigation.navigate(route)}
          style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
        >
          <Image source={picture} style={styles.picture} />
        </Pressable>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.md, padding: space.lg },
  title: { fontSize: 16 },
  tile: { aspectRatio: 24 / 7 },
  pressed: { opacity: 0.7 },
  picture: { width: '100%', height: '100%', resizeMode: 'contain' },
});

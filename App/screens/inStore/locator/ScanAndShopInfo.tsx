import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/kit/controls/Button';
import Page from '@/kit/page/Page';
import { GoBack } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { asGroup } from '@/platform/screenReader';
import { colors, dimensions, PrimaryText, SecondaryTextBold, space } from '@/theme';

const steps: [title: string, text: string, picture: ImageSourcePropType][] = [
  [
    'Check In Toko',
    'Cari toko yang ingin Anda kunjungi, atau pindai kode QR di toko tersebut untuk check in.',
    require('@/assets/images/domvela/ScanAndShop/check_in_store.webp'),
  ],
  [
    'Scan Barang',
    'Ambil barang yang Anda inginkan, lalu pindai barcode-nya untuk memasukkannya ke keranjang.',
    require('@/assets/images/domvela/ScanAndShop/scan_product.webp'),
  ],
  [
    'Check Out',
    'Ketuk ikon keranjang dan pastikan jenis serta warna semua barang sudah benar. Kemudian ketuk Bayar.',
    require('@/assets/images/domvela/ScanAndShop/check_out.webp'),
  ],
  [
    'Payment',
    'Setelah check out, bayar dengan salah satu metode pembayaran yang tersedia.',
    require('@/assets/images/domvela/ScanAndShop/payment.webp'),
  ],
  [
    'Check Out Point',
    'Tunjukkan kode QR transaksi Anda kepada petugas di Check Out Point, yang akan memeriksa barang Anda.',
    require('@/assets/images/domvela/ScanAndShop/check_out_point.webp'),
  ],
  [
    'Bring It Home',
    'Setelah membayar, tunjukkan kode QR transaksi Anda kepada petugas di pintu keluar.',
    require('@/assets/images/domvela/ScanAndShop/bring_it_home.webp'),
  ],
];

/** How to shop in a store with the phone, step by step. */
export default function ScanAndShopInfo({ navigation }: ScreenProps<'ScanAndShopInfo'>) {
  return (
    <Page scroll header={<HeaderComponent back navigation={navigation} />} style={styles.page}>
      <SecondaryTextBold role="heading" style={styles.heading}>
        Cara Penggunaan Fitur Scan & Shop
      </SecondaryTextBold>
      <View {...asGroup('list')}>
        {steps.map(([title, text, picture], index) => (
          <View key={title} role="listitem" style={styles.step}>
            <View style={styles.track}>
              <View style={styles.marker}>
                <SecondaryTextBold style={styles.number}>{index + 1}</SecondaryTextBold>
              </View>
              {index < steps.length - 1 && <View style={styles.line} />}
            </View>
            <View style={styles.content}>
              <Image source={picture} style={styles.picture} />
              <SecondaryTextBold style={styles.title}>{title}</SecondaryTextBold>
              <PrimaryText style={styles.text}>{text}</PrimaryText>
            </View>
          </View>
        ))}
      </View>
      <Button fullWidth title="Pilih Toko" onPress={GoBack} />
    </Page>
  );
}

const MARKER = 40;
const PICTURE = dimensions.width * 0.63;

const styles = StyleSheet.create({
  page: { gap: space.xl, paddingVertical: space.xl, paddingHorizontal: 30 },
  heading: { color: colors.domvelaBlue, fontSize: 18, lineHeight: 25, textAlign: 'center' },
  step: { flexDirection: 'row', gap: space.md },
  track: { alignItems: 'center' },
  marker: {
    width: MARKER,
    height: MARKER,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MARKER / 2,
    backgroundColor: colors.domvelaBlue,
  },
  number: { color: 'white', fontSize: 16 },
  line: { flex: 1, width: 1, backgroundColor: 'black' },
  content: { flex: 1, gap: space.xs, paddingBottom: space.xl },
  picture: { width: PICTURE, height: (PICTURE * 151) / 259, resizeMode: 'contain' },
  title: { color: colors.domvelaBlue, fontSize: 16 },
  text: { color: '#686868', fontSize: 14, lineHeight: 21 },
});

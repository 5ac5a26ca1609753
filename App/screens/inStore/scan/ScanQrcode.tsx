import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Store } from '@/components/cart/line/storePictures';
import HeaderComponent from '@/components/header/HeaderComponent';
import CameraScanner from '@/components/inStore/CameraScanner';
import { linesOfName } from '@/components/inStore/storeName';
import Button from '@/components/kit/controls/Button';
import FadingModal from '@/components/kit/modal/FadingModal';
import Page from '@/components/kit/page/Page';
import Notice from '@/components/kit/section/Notice';
import { entryOf } from '@/library/entryOf';
import { Replace } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { PrimaryText, radii, SecondaryTextBold, space } from '@/theme';
import InvalidQrSheet from './InvalidQrSheet';
import ScanPanel from './ScanPanel';
import StorePicker from './StorePicker';
import { postedCodeOf } from './storeCode';
import { useCheckIn } from './useCheckIn';
import { useFlashlight } from './useFlashlight';

/**
 * Reads a store's QR code for a product that is sold only in stores, and returns to that product.
 */
export default function ScanQrcode({ navigation, route }: ScreenProps<'ScanQrcode'>) {
  const [isPicking, setIsPicking] = useState(false);
  const { step, store, isBusy, checkIn, refuse, close } = useCheckIn();
  const light = useFlashlight(isBusy || step === 'invalid');
  const picture = entryOf(Store, store?.store_code[0]);

  const validateQrcode = (text: string) => {
    if (isBusy) return;
    const code = postedCodeOf(text);
    if (code) checkIn(code);
    else refuse();
  };

  const backTo = () => {
    const { fromPDP } = route.params ?? {};
    if (!fromPDP) return navigation.goBack();
    const isSoldHereOnly = fromPDP.itemData?.is_extended === 0;
    Replace(isSoldHereOnly ? 'ProductDetailPageStore' : 'ProductDetailPage', fromPDP);
  };

  return (
    <Page
      header={<HeaderComponent back navigation={navigation} pageName="Scan Kode QR Toko" />}
      style={styles.page}
    >
      <CameraScanner
        validateQrcode={validateQrcode}
        {...light}
        onScan={step === 'lookingUp'}
        covered={isPicking || step === 'welcome'}
      />
      <ScanPanel>
        <StorePicker open={isPicking} onChange={setIsPicking} />
      </ScanPanel>
      <InvalidQrSheet open={step === 'invalid'} onClose={close} />
      <FadingModal
        label="Selamat datang di toko"
        open={step === 'welcome'}
        onRequestClose={close}
        style={styles.dim}
      >
        <View style={styles.card}>
          <SecondaryTextBold role="heading" style={styles.title}>
            Selamat datang di toko
          </SecondaryTextBold>
          <SecondaryTextBold style={styles.name}>
            {linesOfName(store?.store_name)}
          </SecondaryTextBold>
          {picture && <Image source={picture} style={styles.picture} />}
          <Notice>
            <PrimaryText style={styles.text}>
              Produk di cart Anda sebelum nya akan pindah ke produk rekomendasi.
            </PrimaryText>
            <PrimaryText style={styles.text}>Kembali ke detail produk.</PrimaryText>
          </Notice>
          <Button fullWidth title="Lihat Produk" onPress={backTo} />
        </View>
      </FadingModal>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#1A1A1A' },
  dim: { justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  card: {
    alignItems: 'center',
    gap: space.lg,
    padding: space.xl,
    borderTopLeftRadius: radii.lg,
    borderTopRightRadius: radii.lg,
    backgroundColor: 'white',
  },
  title: { fontSize: 18 },
  name: { fontSize: 16, lineHeight: 23, textAlign: 'center' },
  picture: { width: 200, height: 130, resizeMode: 'contain' },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
});

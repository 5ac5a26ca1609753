import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { Store } from '@/components/cart/line/storePictures';
import HeaderComponent from '@/components/header/HeaderComponent';
import CameraScanner from '@/components/inStore/CameraScanner';
import Page from '@/kit/page/Page';
import Notice from '@/kit/section/Notice';
import { Replace } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { PrimaryText, SecondaryTextBold } from '@/theme';
import MissedStoreSheet from './MissedStoreSheet';
import ScanPanel from './ScanPanel';
import ScanSheet from './ScanSheet';
import StorePicker from './StorePicker';
import { storeCodeInQr } from './storeCode';
import { useCheckIn } from './useCheckIn';
import { useFlashlight } from './useFlashlight';

/**
 * Reads a store's QR code for a product that is sold only in stores, and returns to that product.
 */
export default function ScanQrcode({ navigation, route }: ScreenProps<'ScanQrcode'>) {
  const [isPicking, setIsPicking] = useState(false);
  const { step, store, keepsCart, isBusy, isLost, checkIn, refuse, retry, close } = useCheckIn();
  const light = useFlashlight(isBusy || step === 'missed');
  const picture = entryOf(Store, store?.store_code[0]);

  const validateQrcode = (text: string) => {
    if (isBusy) return;
    const code = storeCodeInQr(text);
    if (code) checkIn(code);
    else refuse();
  };

  const backTo = () => {
    const { fromPDP } = route.params ?? {};
    if (!fromPDP) return navigation.goBack();
    const isSoldInStoresOnly = fromPDP.itemData?.is_extended === 0;
    Replace(isSoldInStoresOnly ? 'ProductDetailPageStore' : 'ProductDetailPage', fromPDP);
  };

  return (
    <Page scroll header={<HeaderComponent back navigation={navigation} />} style={styles.page}>
      <CameraScanner
        validateQrcode={validateQrcode}
        {...light}
        onScan={step === 'lookingUp'}
        covered={isPicking || step === 'welcome'}
      />
      <ScanPanel>
        <StorePicker open={isPicking} onChange={setIsPicking} />
      </ScanPanel>
      <MissedStoreSheet open={step === 'missed'} isLost={isLost} onClose={close} onRetry={retry} />
      <ScanSheet
        title="Selamat datang di toko"
        open={step === 'welcome'}
        onClose={close}
        action="Lihat Produk"
        onAction={backTo}
      >
        <SecondaryTextBold style={styles.name}>
          {store?.store_name.replace(/, ?/, ', \n')}
        </SecondaryTextBold>
        {picture && <Image source={picture} style={styles.picture} />}
        <Notice>
          {!keepsCart && (
            <PrimaryText style={styles.text}>
              Produk di cart Anda sebelum nya akan pindah ke produk rekomendasi.
            </PrimaryText>
          )}
          <PrimaryText style={styles.text}>Kembali ke detail produk.</PrimaryText>
        </Notice>
      </ScanSheet>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#1A1A1A' },
  name: { fontSize: 16, lineHeight: 23, textAlign: 'center' },
  picture: { width: 102, height: 101 },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
});

import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import CameraScanner from '@/components/inStore/CameraScanner';
import Button from '@/kit/controls/Button';
import Page from '@/kit/page/Page';
import { useInFrontEffect } from '@/kit/page/useInFrontEffect';
import { openShopLink } from '@/navigation/links/DynamicLinks';
import type { ScreenProps } from '@/navigation/params';
import { eventType, measurement, trackMixpanel } from '@/shop/analytics';
import { useAppSelector } from '@/store/hooks';
import { PrimaryText, radii, SecondaryTextBold, shadow, space } from '@/theme';
import ManualEntry from './ManualEntry';
import MissedStoreSheet from './MissedStoreSheet';
import ScanPanel from './ScanPanel';
import StorePicker from './StorePicker';
import StoreWelcomeModal from './StoreWelcomeModal';
import { isPlatformLink, storeCodeOf } from './storeCode';
import { useCheckIn } from './useCheckIn';
import { useFlashlight } from './useFlashlight';
import { useProductScan } from './useProductScan';

/** The scanner of Scan & Shop. It reads barcodes of products and QR codes of stores. */
export default function ScanPage({ navigation, route }: ScreenProps<'ScanPage'>) {
  const { scanType, itemData } = route.params ?? {};
  const visitedStore = useAppSelector(({ storeNewRetail }) => storeNewRetail.data);
  const [isBarcode, setIsBarcode] = useState(true);
  const [isPicking, setIsPicking] = useState(false);
  const products = useProductScan(navigation.isFocused);
  const { step, store, keepsCart, isBusy, isLost, checkIn, refuse, retry, close } = useCheckIn();
  const light = useFlashlight(products.isLookingUp || isBusy || step === 'missed');

  const validateQrcode = (text: string) => {
    if (isBusy) return;
    const code = storeCodeOf(text);
    if (code) {
      measurement.logEvent('qrcode_scan_success', { sku: code });
      trackMixpanel(eventType.SCAN_QR_CODE, { 'Store Code': code });
      checkIn(code);
    } else if (isPlatformLink(text)) openShopLink(text);
    else refuse();
  };

  const applyParams = useEffectEvent(() => {
    if (scanType) setIsBarcode(scanType === 'barcode');
    if (itemData) validateQrcode(itemData);
    navigation.setParams({ scanType: undefined, itemData: undefined });
  });
  const hasNewParams = Boolean(scanType || itemData);
  useEffect(() => {
    if (hasNewParams && !isBusy) applyParams();
  }, [hasNewParams, isBusy]);

  useInFrontEffect(() => trackMixpanel(eventType.VIEW_SCAN_BARCODE));

  const isStoreShown =
    isBarcode && Boolean(visitedStore) && visitedStore?.store_code === store?.store_code;

  const showStores = () => {
    trackMixpanel(eventType.VIEW_SCAN_QR_CODE);
    setIsBarcode(false);
  };
  const begin = () => {
    setIsBarcode(true);
    close();
  };

  return (
    <Page
      scroll
      header={
        <HeaderComponent
          close
          navigation={navigation}
          pageName={isBarcode ? 'Halaman Scan' : 'Scan Kode QR Toko'}
        />
      }
      style={styles.page}
    >
      <CameraScanner
        isBarcode={isBarcode}
        validateBarcode={products.validateBarcode}
        validateQrcode={validateQrcode}
        {...light}
        {...(isBarcode && { error: products.error, onRetry: products.onRetry })}
        onScan={products.isLookingUp || step === 'lookingUp'}
        covered={isPicking || step === 'welcome'}
        coveredHeight={isStoreShown ? STORE_ABOVE + radii.lg : undefined}
      />
      <ScanPanel>
        {isStoreShown && (
          <View style={[styles.store, shadow]}>
            <Image
              source={require('@/assets/images/domvela/ScanAndShop/bag_icon.webp')}
              style={styles.bag}
            />
            <View style={styles.storeTexts}>
              <PrimaryText style={styles.small}>Anda Sedang Berbelanja Di</PrimaryText>
              <SecondaryTextBold numberOfLines={1}>{visitedStore?.store_name}</SecondaryTextBold>
            </View>
          </View>
        )}
        <View role="tablist" style={styles.tabs}>
          <Button
            kind={isBarcode ? 'outlined' : 'filled'}
            isChosen={!isBarcode}
            icon="qr"
            title="Scan Qrcode"
            onPress={showStores}
            style={styles.tab}
          />
          <Button
            kind={isBarcode ? 'filled' : 'outlined'}
            isChosen={isBarcode}
            icon="barcode"
            title="Scan Barcode"
            onPress={() => setIsBarcode(true)}
            style={styles.tab}
          />
        </View>
        {isBarcode ? (
          <ManualEntry isBusy={products.isLookingUp} onSubmit={products.validateBarcode} />
        ) : (
          <StorePicker open={isPicking} onChange={setIsPicking} />
        )}
      </ScanPanel>
      <MissedStoreSheet open={step === 'missed'} isLost={isLost} onClose={close} onRetry={retry} />
      <StoreWelcomeModal
        qrSuccess={step === 'welcome'}
        storeName={store?.store_name ?? ''}
        keepsCart={keepsCart}
        handleNewRetailModal={begin}
      />
    </Page>
  );
}

/** How far above the panel the store's name floats. */
const STORE_ABOVE = 75;

const styles = StyleSheet.create({
  page: { backgroundColor: '#1A1A1A' },
  tabs: { flexDirection: 'row', gap: space.md },
  tab: { flex: 1, paddingHorizontal: space.xs },
  store: {
    position: 'absolute',
    top: -STORE_ABOVE,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    maxWidth: '90%',
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
  bag: { width: 21, height: 24 },
  storeTexts: { flexShrink: 1 },
  small: { fontSize: 12 },
});

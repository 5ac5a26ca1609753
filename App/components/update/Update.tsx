import { useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import AppConfig from '@/config/AppConfig';
import { Navigate } from '@/navigation/NavigationService';
import { deviceDetails } from '@/platform/deviceDetails';
import { useFlag } from '@/platform/featureFlags';
import { openExternal } from '@/platform/openExternal';
import { dimensions, PrimaryTextMedium, space } from '@/theme';
import Button from '../Button';
import EasyModal, { type EasyModalRef } from '../modal/EasyModal';
import { isClosed } from './maintenance';

interface Props {
  param: 'forceUpdate' | 'maintenance' | 'cartMaintenance';
}

const listing =
  deviceDetails.system === 'ios'
    ? `https://apps.apple.com/app/${AppConfig.appsFlyerAppID}`
    : `https://play.google.com/store/apps/details?id=${AppConfig.packageNameAndroid}`;

/** Stands before the app, or before the cart, while the flags say so. Nothing closes it. */
export default function Update({ param }: Props) {
  const sheet = useRef<EasyModalRef>(null);
  const window = useFlag('maintenanceTime');
  const mustUpdate = useFlag('showBannerForceUpdate');
  const isUpdate = param === 'forceUpdate';

  useEffect(() => {
    if (isUpdate ? mustUpdate : isClosed(window, new Date())) sheet.current?.setModal(true);
  }, [isUpdate, mustUpdate, window]);

  return (
    <EasyModal ref={sheet} noclose>
      <View style={styles.content}>
        <Image
          source={
            isUpdate
              ? require('@/assets/images/update-mobile-app.webp')
              : require('@/assets/images/maintenance.webp')
          }
          aria-label={isUpdate ? undefined : 'Sedang dalam pemeliharaan'}
          style={styles.picture}
        />
        {isUpdate && (
          <>
            <PrimaryTextMedium style={styles.text}>
              Domvela versi terbaru telah hadir. Ayo perbaharui aplikasi Domvela-mu untuk
              mendapatkan penawaran terbaru.
            </PrimaryTextMedium>
            <Button
              title="Perbaharui Aplikasi"
              onPress={() => openExternal(listing)}
              style={styles.button}
            />
          </>
        )}
        {param === 'cartMaintenance' && (
          <Button title="Kembali ke Home" onPress={() => Navigate('Home')} style={styles.button} />
        )}
      </View>
    </EasyModal>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.lg },
  picture: { width: '100%', height: dimensions.width, resizeMode: 'contain' },
  text: { paddingHorizontal: space.xl, fontSize: 16, lineHeight: 23, textAlign: 'center' },
  button: { width: dimensions.width * 0.7 },
});

import { useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import AppConfig from '@/config/AppConfig';
import Button from '@/kit/controls/Button';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { Navigate } from '@/navigation/NavigationService';
import { deviceDetails } from '@/platform/deviceDetails';
import { openExternal } from '@/platform/openExternal';
import { dimensions, fonts, SecondaryTextMedium, space } from '@/theme';
import type { GateKind } from './gate';

const appStorePage =
  deviceDetails.system === 'ios'
    ? `https://apps.apple.com/app/${AppConfig.appsFlyerAppID}`
    : `https://play.google.com/store/apps/details?id=${AppConfig.packageNameAndroid}`;

/** A sheet that opens by itself and can't be closed. */
export default function GateSheet({ kind }: { kind: GateKind }) {
  const sheet = useRef<EasyModalRef>(null);
  const isUpdate = kind === 'forceUpdate';

  useEffect(() => sheet.current?.setModal(true), []);

  return (
    <EasyModal ref={sheet} noclose label={isUpdate ? 'Pembaruan aplikasi' : 'Pemeliharaan'}>
      <View style={styles.content}>
        <Image
          source={
            isUpdate
              ? require('@/assets/images/update-mobile-app.webp')
              : require('@/assets/images/maintenance.webp')
          }
          accessible
          aria-label={
            isUpdate ? 'Versi baru' : 'Toko sedang kami rapikan. Silakan kembali sebentar lagi'
          }
          style={styles.picture}
        />
        {isUpdate && (
          <>
            <SecondaryTextMedium style={styles.text}>
              Domvela versi terbaru telah hadir. Ayo perbaharui aplikasi Domvela-mu untuk
              mendapatkan penawaran terbaru.
            </SecondaryTextMedium>
            <Button
              title="Perbaharui Aplikasi"
              onPress={() => openExternal(appStorePage)}
              style={styles.button}
              textStyle={styles.buttonText}
            />
          </>
        )}
        {kind === 'cartMaintenance' && (
          <Button
            title="Kembali ke Home"
            onPress={() => Navigate('Home')}
            style={styles.button}
            textStyle={styles.buttonText}
          />
        )}
      </View>
    </EasyModal>
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xl,
    paddingVertical: space.lg,
  },
  picture: { width: '100%', height: dimensions.width, flexShrink: 1, resizeMode: 'contain' },
  text: { paddingHorizontal: space.xl, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  button: { width: dimensions.width * 0.7, minHeight: 40 },
  buttonText: { fontFamily: fonts.medium, fontSize: 16 },
});

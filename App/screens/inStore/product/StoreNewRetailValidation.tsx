import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/kit/page/Page';
import { Replace } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { useAppSelector } from '@/store/hooks';
import { PrimaryText, space } from '@/theme';
import GateStep from './GateStep';

const login = require('@/assets/images/orv-new-retail/login-orv-new-retail-guide.webp');
const register = require('@/assets/images/orv-new-retail/daftar-orv-new-retail-guide.webp');
const find = require('@/assets/images/orv-new-retail/scan-qr-first-guide.webp');
const scan = require('@/assets/images/orv-new-retail/scan-qr-second-guide.webp');

/** The steps that a shopper has to take before the app shows a product that only stores sell. */
export default function StoreNewRetailValidation({
  navigation,
  route,
}: ScreenProps<'StoreNewRetailValidation'>) {
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const isInStore = useAppSelector(({ storeNewRetail }) => Boolean(storeNewRetail.data));
  const { itemData, chosenSku, isScanned = false } = route.params ?? {};
  return (
    <Page
      scroll
      header={<HeaderComponent close navigation={navigation} />}
      style={{ gap: space.lg, padding: space.lg }}
    >
      <PrimaryText style={{ fontSize: 14, lineHeight: 21 }}>
        Ikuti langkah berikut sebelum melihat informasi produk
      </PrimaryText>
      <GateStep
        number={1}
        title="Masuk / Daftar terlebih dahulu"
        state={isSignedIn ? 'done' : 'active'}
        hints={[
          [login, 'Jika Anda sudah memiliki akun di Domvela, silahkan masuk ke akun Anda'],
          [register, 'Jika Anda belum memiliki akun di Domvela, silahkan daftar terlebih dahulu'],
        ]}
        aspectRatio={148 / 105}
        action="Masuk atau Daftar"
        onPress={() => Replace('Homepage', { screen: 'Profile', params: { justLogin: true } })}
      />
      <GateStep
        number={2}
        title="Scan kode QR toko"
        state={isInStore ? 'done' : isSignedIn ? 'active' : 'locked'}
        hints={[
          [
            find,
            'Temukan Kode QR Toko yang tersedia di:\n- Pintu Masuk\n- Stiker Lantai\n-Rak Produk',
          ],
          [scan, 'Setelah menemukan kode QR toko, lakukan scan'],
        ]}
        aspectRatio={1}
        action="Mulai Scan Kode QR Toko"
        onPress={() => Replace('ScanQrcode', { fromPDP: { itemData, chosenSku, isScanned } })}
      />
    </Page>
  );
}

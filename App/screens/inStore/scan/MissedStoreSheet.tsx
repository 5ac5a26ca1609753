import { Image, StyleSheet } from 'react-native';
import { CONNECTION_FAILURE } from '@/http/outcome';
import Notice from '@/kit/section/Notice';
import { PrimaryText } from '@/theme';
import ScanSheet from './ScanSheet';

interface Props {
  open: boolean;
  /** The code couldn't be looked up, so it may still be valid. */
  isLost: boolean;
  onClose: () => void;
  onRetry: () => void;
}

/** No store was found for a code. */
export default function MissedStoreSheet({ open, isLost, onClose, onRetry }: Props) {
  return (
    <ScanSheet
      title={isLost ? CONNECTION_FAILURE : 'Kode QR tidak valid'}
      open={open}
      onClose={onClose}
      action="Coba Lagi"
      onAction={onRetry}
    >
      {!isLost && (
        <Image
          source={require('@/assets/images/new-retail/qr-code-not-found.webp')}
          style={styles.picture}
        />
      )}
      <Notice>
        <PrimaryText style={styles.text}>
          {isLost
            ? 'Kode QR toko belum dapat kami periksa. Pastikan Anda terhubung ke internet.'
            : 'Pastikan Anda melakukan scan kode QR toko di lokasi Anda saat ini.'}
        </PrimaryText>
      </Notice>
    </ScanSheet>
  );
}

const styles = StyleSheet.create({
  picture: { width: 160, height: 160, resizeMode: 'contain' },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
});

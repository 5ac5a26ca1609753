import { Image, StyleSheet } from 'react-native';
import Notice from '@/kit/section/Notice';
import { PrimaryText } from '@/theme';
import ScanSheet from './ScanSheet';

interface Props {
  open: boolean;
  onClose: () => void;
  onRetry: () => void;
}

/** A code that belongs to no store. */
export default function InvalidQrSheet({ open, onClose, onRetry }: Props) {
  return (
    <ScanSheet
      title="Kode QR tidak valid"
      open={open}
      onClose={onClose}
      action="Coba Lagi"
      onAction={onRetry}
    >
      <Image
        source={require('@/assets/images/new-retail/qr-code-not-found.webp')}
        style={styles.picture}
      />
      <Notice>
        <PrimaryText style={styles.text}>
          Pastikan Anda melakukan scan kode QR toko di lokasi Anda saat ini.
        </PrimaryText>
      </Notice>
    </ScanSheet>
  );
}

const styles = StyleSheet.create({
  picture: { width: 160, height: 160, resizeMode: 'contain' },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
});

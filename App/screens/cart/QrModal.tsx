import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import HeaderComponent from '@/components/header/HeaderComponent';
import FadingModal from '@/kit/modal/FadingModal';
import { space } from '@/theme';
import QrCodes from './QrCodes';

interface Props {
  qrModal: boolean;
  handleQrModal: () => void;
}

/** A QR code for each ticked line, which the cashier scans. */
export default function QrModal({ qrModal, handleQrModal }: Props) {
  const insets = useSafeAreaInsets();
  return (
    <FadingModal
      label="QR Produk"
      open={qrModal}
      onRequestClose={handleQrModal}
      style={[styles.sheet, { paddingBottom: insets.bottom + space.lg }]}
    >
      <HeaderComponent pageName="QR Produk" back leftAction={handleQrModal} />
      <QrCodes />
    </FadingModal>
  );
}

const styles = StyleSheet.create({ sheet: { backgroundColor: 'white' } });

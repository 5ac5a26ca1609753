import { StyleSheet } from 'react-native';
import Button from '@/kit/controls/Button';
import IconButton from '@/kit/controls/IconButton';
import DialogCard from '@/kit/modal/DialogCard';
import FadingModal from '@/kit/modal/FadingModal';
import { dimensions, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';

interface Props {
  serviceModal: boolean;
  /** Closes the card. */
  handleServiceModal: () => void;
}

/** Explains the service fee that some products have. */
export default function ServiceFeeModal({ serviceModal, handleServiceModal }: Props) {
  return (
    <FadingModal
      label="Biaya Layanan"
      open={serviceModal}
      onRequestClose={handleServiceModal}
      style={styles.screen}
    >
      <DialogCard style={styles.card}>
        <SecondaryTextBold role="heading" style={styles.title}>
          Biaya Layanan
        </SecondaryTextBold>
        <IconButton
          icon="close"
          label="Tutup"
          size={20}
          onPress={handleServiceModal}
          style={styles.close}
        />
        <PrimaryText style={styles.text}>
          Biaya layanan adalah biaya yang dibebankan kepada Anda karena adanya perlakuan khusus
          dalam pengiriman, kemasan, perbedaan harga tiap daerah dan servis yang akan diberikan
          kepada Anda
        </PrimaryText>
        <Button fullWidth title="Mengerti" onPress={handleServiceModal} />
      </DialogCard>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  card: {
    width: dimensions.width * 0.9,
    gap: space.lg,
    padding: dimensions.width * 0.03,
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
  title: { fontSize: 18, textAlign: 'center' },
  close: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 44,
    height: 44,
  },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
});

import { Image, StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import DialogCard from '@/kit/modal/DialogCard';
import FadingModal from '@/kit/modal/FadingModal';
import Notice from '@/kit/section/Notice';
import { PrimaryText, radii, SecondaryTextBold, space } from '@/theme';

interface Props {
  qrSuccess: boolean;
  storeName: string;
  keepsCart: boolean;
  handleNewRetailModal: () => void;
}

/** Welcomes the shopper to the store, and says so if the visit begins with a new cart. */
export default function StoreWelcomeModal({
  qrSuccess,
  storeName,
  keepsCart,
  handleNewRetailModal,
}: Props) {
  return (
    <FadingModal label={`Selamat datang di ${storeName}`} open={qrSuccess} style={styles.dim}>
      <DialogCard
        style={styles.card}
        footer={
          <View style={styles.foot}>
            <Button fullWidth title="Scan Produk" onPress={handleNewRetailModal} />
          </View>
        }
      >
        <SecondaryTextBold role="heading" style={styles.title}>
          {`Selamat datang di \n${storeName}`}
        </SecondaryTextBold>
        <Image
          source={require('@/assets/images/domvela/ScanAndShop/welcome_store.webp')}
          style={styles.picture}
        />
        {!keepsCart && (
          <Notice>
            <PrimaryText style={styles.text}>
              Dengan penggunaan fitur Scan & Shop, cart yang digunakan adalah cart baru.
            </PrimaryText>
            <PrimaryText style={styles.text}>
              Apabila Anda memiliki cart sebelumnya, maka cart tersebut akan dipindahkan ke produk
              rekomendasi.
            </PrimaryText>
          </Notice>
        )}
      </DialogCard>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  dim: { justifyContent: 'center', padding: space.lg, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  card: {
    alignItems: 'center',
    gap: space.lg,
    padding: space.lg,
    paddingBottom: 0,
    borderTopLeftRadius: radii.md,
    borderTopRightRadius: radii.md,
    backgroundColor: 'white',
  },
  foot: {
    padding: space.lg,
    borderBottomLeftRadius: radii.md,
    borderBottomRightRadius: radii.md,
    backgroundColor: 'white',
  },
  title: { fontSize: 18, lineHeight: 26, textAlign: 'center' },
  picture: { width: 269, height: 165, resizeMode: 'contain' },
  text: { fontSize: 13, lineHeight: 19 },
});

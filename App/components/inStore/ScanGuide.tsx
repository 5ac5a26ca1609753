import { Image, StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import Notice from '@/kit/section/Notice';
import { PrimaryText, SecondaryTextBold, space } from '@/theme';

interface Props {
  /** Closes the sheet around the guide. Without it, that sheet has its own title and button. */
  setParentState?: (change: { isVisible: boolean }) => void;
}

/** How to hold the camera to a product. */
export default function ScanGuide({ setParentState }: Props) {
  return (
    <View style={styles.guide}>
      {setParentState && (
        <SecondaryTextBold role="heading" style={styles.title}>
          Panduan scan produk
        </SecondaryTextBold>
      )}
      <Image
        source={require('@/assets/images/domvela/ScanAndShop/scan_product.webp')}
        style={styles.picture}
      />
      <Notice>
        <PrimaryText style={styles.text}>1. Arahkan kamera pada barcode produk.</PrimaryText>
        <PrimaryText style={styles.text}>
          2. Jika barcode bermasalah, coba scan barcode pada label harga atau hubungi staf toko
          kami.
        </PrimaryText>
      </Notice>
      {setParentState && (
        <Button fullWidth title="Mengerti" onPress={() => setParentState({ isVisible: false })} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  guide: { alignItems: 'center', gap: space.lg },
  title: { fontSize: 18 },
  picture: { width: 180, height: 105, resizeMode: 'contain' },
  text: { fontSize: 14, lineHeight: 21 },
});

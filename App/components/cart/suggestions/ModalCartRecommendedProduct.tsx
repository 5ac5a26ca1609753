import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Button from '@/kit/controls/Button';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { Navigate } from '@/navigation/NavigationService';
import { space } from '@/theme';
import ProductRecommendationCart, {
  type ProductRecommendationCartRef,
} from './ProductRecommendationCart';

/** Loads the recommended products as soon as the sheet opens. */
function Recommendations({ referrerPage }: { referrerPage?: string }) {
  const strip = useRef<ProductRecommendationCartRef>(null);
  useEffect(() => {
    strip.current?.fetchRecommendations();
  }, []);
  return <ProductRecommendationCart ref={strip} referrerPage={referrerPage} />;
}

interface Props {
  ref?: Ref<EasyModalRef>;
  referrerPage?: string;
}

/**
 * Offered to code added by a build: a sheet to show after an addition, with recommended products
 * and a button that opens the cart.
 */
export default function ModalCartRecommendedProduct({ ref, referrerPage }: Props) {
  const sheet = useRef<EasyModalRef>(null);
  useImperativeHandle(ref, () => ({
    setModal: (...values) => sheet.current?.setModal(...values),
  }));
  return (
    <EasyModal ref={sheet} close size={70} title="Berhasil ditambahkan">
      <ScrollView>
        <Recommendations referrerPage={referrerPage} />
      </ScrollView>
      <Button
        fullWidth
        title="Lihat Keranjang"
        onPress={() => sheet.current?.setModal(false, () => Navigate('CartPage'))}
        style={styles.button}
      />
    </EasyModal>
  );
}

const styles = StyleSheet.create({ button: { margin: space.lg } });

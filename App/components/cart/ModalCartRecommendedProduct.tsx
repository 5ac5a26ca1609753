import { type Ref, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Navigate } from '@/navigation/NavigationService';
import { space } from '@/theme';
import Button from '../Button';
import EasyModal, { type EasyModalRef } from '../modal/EasyModal';
import ProductRecommendationCart, {
  type ProductRecommendationCartRef,
} from './ProductRecommendationCart';

/** Loads as soon as the sheet shows it. */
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

/** A sheet for the moment after an addition: what goes with it, and the way to the cart. */
export default function ModalCartRecommendedProduct({ ref, referrerPage }: Props) {
  return (
    <EasyModal ref={ref} close size={70} title="Berhasil ditambahkan">
      <ScrollView>
        <Recommendations referrerPage={referrerPage} />
      </ScrollView>
      <Button
        fullWidth
        title="Lihat Keranjang"
        onPress={() => Navigate('CartPage')}
        style={styles.button}
      />
    </EasyModal>
  );
}

const styles = StyleSheet.create({ button: { margin: space.lg } });

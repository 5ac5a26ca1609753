import { StyleSheet, View } from 'react-native';
import { space } from '@/theme';
import ContentSpec from '../productContent/ContentSpec';
import CartCountBanner from './CartCountBanner';
import EditQuantity from './EditQuantity';
import ListedProduct from './ListedProduct';
import MultivarianPick from './MultivarianPick';
import PriceBlock from './PriceBlock';
import ProductDelivery from './ProductDelivery';
import { useProductDetail } from './ProductDetailContext';
import ProductName from './ProductName';
import ProductVoucherCard from './ProductVoucherCard';
import ReturnsBanner from './ReturnsBanner';

/** The main block of a product page, below the pictures. */
export default function ProductDetailContent() {
  const { payload, activeVariant, totalInCart, nonListingProduct } = useProductDetail();
  if (!payload) return null;
  const voucher = payload.voucher_information;
  return (
    <>
      {!!totalInCart && <CartCountBanner totalInCart={totalInCart} />}
      <View style={styles.content}>
        {nonListingProduct ? (
          <>
            <PriceBlock variant={activeVariant} />
            <ProductName name={payload.name} />
            {!!voucher && <ProductVoucherCard voucherInformation={voucher} />}
            <EditQuantity />
            <MultivarianPick />
            <ProductDelivery />
          </>
        ) : (
          <ListedProduct product={payload} />
        )}
      </View>
      <ContentSpec />
      <ReturnsBanner />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.lg, padding: space.lg },
});

import { StyleSheet, View } from 'react-native';
import { space } from '@/theme';
import CartCountBanner from './buying/CartCountBanner';
import EditQuantity from './buying/EditQuantity';
import ContentSpec from './facts/ContentSpec';
import ProductName from './facts/ProductName';
import ReturnsBanner from './facts/ReturnsBanner';
import ListedProduct from './ListedProduct';
import PriceBlock from './offer/PriceBlock';
import ProductVoucherCard from './offer/ProductVoucherCard';
import ProductDelivery from './ProductDelivery';
import { useProductDetail } from './page/ProductDetailContext';
import MultivarianPick from './variants/MultivarianPick';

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
        <ContentSpec />
      </View>
      <ReturnsBanner />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.lg, paddingHorizontal: space.lg },
});

import { Pressable, StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { useAppSelector } from '@/store/hooks';
import { ErrorText, space } from '@/theme';
import type { Product } from '@/types/product';
import { inTenths, sellingPrice } from '../productCard/facts';
import RatingStars from '../productCard/RatingStars';
import EditQuantity from './buying/EditQuantity';
import BankInstallment from './facts/BankInstallment';
import BrandLine from './facts/BrandLine';
import BreadCrumb from './facts/BreadCrumb';
import { getLabelUrlKey, handleOnClickLabel } from './facts/categoryLinks';
import ProductName from './facts/ProductName';
import FlashSaleClock from './offer/FlashSaleClock';
import PriceBlock from './offer/PriceBlock';
import ProductVoucherCard from './offer/ProductVoucherCard';
import TimedProductVoucher from './offer/TimedProductVoucher';
import { memberPriceOf } from './offer/timedVoucher';
import { useTimedVoucher } from './offer/useTimedVoucher';
import ProductDelivery from './ProductDelivery';
import { useProductDetail } from './page/ProductDetailContext';
import MultivarianPick from './variants/MultivarianPick';

const RED = '#FF3B33';

/** The rating that was last loaded with the reviews, or else the one in the product's data. */
function useRating({ url_key, review }: Product) {
  const reviews = useAppSelector(({ reviewRating }) => reviewRating.data);
  if (reviews?.product_rating && reviews.urlKey === url_key) {
    const { average_rating, total } = reviews.product_rating;
    return { rating: average_rating, total };
  }
  const { rating = 0, total = 0 } = review?.UVR ?? {};
  return { rating: inTenths(rating), total };
}

/** The details and choices on the page of a product that is sold online. */
export default function ListedProduct({ product }: { product: Product }) {
  const page = useProductDetail();
  const { activeVariant, headerDate, quantity, showReviewRating, url_key } = page;
  const { rating, total } = useRating(product);
  const offer = useTimedVoucher(activeVariant);
  const voucher = product.voucher_information;
  const [event] = product.events ?? [];
  const price = activeVariant?.prices?.[0];
  const labelList = getLabelUrlKey(activeVariant?.label_link);
  return (
    <>
      <View style={styles.head}>
        <BreadCrumb breadcrumb={product.breadcrumb} />
        <ProductName name={product.name} />
        {!!voucher && <ProductVoucherCard voucherInformation={voucher} />}
        {showReviewRating && (
          <RatingStars
            canShowReviewModal
            showAvgRate={rating !== 0}
            rating={rating}
            total={total}
            handleShowAllReviewRating={page.handleShowAllReviewRating}
          />
        )}
        <PriceBlock variant={activeVariant} memberPrice={memberPriceOf(offer?.voucher)} />
      </View>
      {event?.url_key === 'flash-sale' && headerDate && (
        <FlashSaleClock event={event} headerDate={headerDate} refetch={page.refetch} />
      )}
      {!!activeVariant?.is_limited_stock && (
        <View style={styles.line}>
          <Icon name="information-outline" size={16} color={RED} />
          <ErrorText style={styles.warning}>Stok terbatas!</ErrorText>
        </View>
      )}
      {!!activeVariant?.label && (
        <Pressable
          role={labelList ? 'link' : undefined}
          disabled={!labelList}
          onPress={() => handleOnClickLabel(activeVariant, product)}
          style={styles.line}
        >
          <Icon name="information-outline" size={16} color={RED} />
          <ErrorText style={styles.warning}>{activeVariant.label}</ErrorText>
        </Pressable>
      )}
      <EditQuantity isLowestPrice={product.is_lowest_price} />
      <BankInstallment price={price && sellingPrice(price)} quantity={quantity} />
      <MultivarianPick />
      {/* Loads after the rest: this low on the page, it moves nothing that is being read. */}
      {offer?.voucher && <TimedProductVoucher voucher={offer.voucher} at={offer.at} />}
      <ProductDelivery />
      <BrandLine
        brand={product.brand?.name}
        urlKey={url_key}
        shipper={product.supplier?.dikirim_oleh}
      />
    </>
  );
}

const styles = StyleSheet.create({
  head: { gap: space.sm },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  warning: { flexShrink: 1, fontSize: 13, color: RED },
});

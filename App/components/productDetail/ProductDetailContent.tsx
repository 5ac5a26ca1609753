import { Pressable, StyleSheet, View } from 'react-native';
import { titleCase } from '@/library/format';
import { useAppSelector } from '@/store/hooks';
import { ErrorText, SecondaryTextBold, space } from '@/theme';
import Icon from '../icon/Icon';
import { isStoreOnly, sellingPrice } from '../product/facts';
import RatingStars from '../product/RatingStars';
import BankInstallment from '../productContent/BankInstallment';
import BreadCrumb from '../productContent/BreadCrumb';
import ContentSpec from '../productContent/ContentSpec';
import BrandLine from './BrandLine';
import CartCountBanner from './CartCountBanner';
import { labelKey, openLabel } from './categoryLinks';
import EditQuantity from './EditQuantity';
import FlashSaleBand from './FlashSaleBand';
import MultivarianPick from './MultivarianPick';
import PriceBlock from './PriceBlock';
import ProductDelivery from './ProductDelivery';
import { useProductDetail } from './ProductDetailContext';
import ProductVoucherCard from './ProductVoucherCard';
import ReturnsBanner from './ReturnsBanner';
import TimedProductVoucher from './TimedProductVoucher';
import { memberPriceOf } from './timedVoucher';
import { useTimedVoucher } from './useTimedVoucher';

const RED = '#FF3B33';

/** The average that the reviews gave last, else the one that came with the product. */
function useRating() {
  const { payload } = useProductDetail();
  const reviews = useAppSelector(({ reviewRating }) => reviewRating.data);
  if (reviews?.product_rating && reviews.urlKey === payload?.url_key) {
    const { average_rating, total } = reviews.product_rating;
    return { rating: average_rating, total };
  }
  const { rating = 0, total = 0 } = payload?.review?.UVR ?? {};
  return { rating, total };
}

/** The main block of a product page, from the name to the description. */
export default function ProductDetailContent() {
  const page = useProductDetail();
  const { payload, activeVariant, headerDate } = page;
  const isListed = !isStoreOnly(payload);
  const { rating, total } = useRating();
  const offer = useTimedVoucher(isListed ? activeVariant : null);
  if (!payload) return null;

  const voucher = payload.voucher_information;
  const [event] = payload.events ?? [];
  const price = activeVariant?.prices?.[0];
  const labelList = labelKey(activeVariant?.label_link);
  return (
    <>
      {!!payload.total_in_cart && <CartCountBanner totalInCart={payload.total_in_cart} />}
      <View style={styles.content}>
        <View style={styles.head}>
          {isListed && <BreadCrumb breadcrumb={payload.breadcrumb} />}
          {!!payload.name && (
            <SecondaryTextBold role="heading" style={styles.name}>
              {titleCase(payload.name)}
            </SecondaryTextBold>
          )}
          {isListed && (
            <RatingStars
              canShowReviewModal
              showAvgRate={rating !== 0}
              rating={rating}
              total={total}
            />
          )}
          <PriceBlock variant={activeVariant} memberPrice={memberPriceOf(offer?.voucher)} />
        </View>
        {isListed && event?.url_key === 'flash-sale' && headerDate && (
          <FlashSaleBand event={event} headerDate={headerDate} />
        )}
        {isListed && offer?.voucher && <TimedProductVoucher {...offer} voucher={offer.voucher} />}
        {isListed && !!activeVariant?.is_limited_stock && (
          <View style={styles.line}>
            <Icon name="information-outline" size={16} color={RED} />
            <ErrorText style={styles.warning}> Stok terbatas!</ErrorText>
          </View>
        )}
        {isListed && !!activeVariant?.label && (
          <Pressable
            role={labelList ? 'link' : undefined}
            disabled={!labelList}
            onPress={() => openLabel(activeVariant, payload)}
            style={styles.line}
          >
            <Icon name="tag" size={16} color={RED} />
            <ErrorText style={styles.warning}>{` ${activeVariant.label}`}</ErrorText>
          </Pressable>
        )}
        <MultivarianPick />
        <EditQuantity isLowestPrice={isListed && payload.is_lowest_price} />
        {!!voucher && <ProductVoucherCard voucherInformation={voucher} />}
        {isListed && (
          <BankInstallment price={price && sellingPrice(price)} quantity={page.quantity} />
        )}
        <ProductDelivery />
        {isListed && (
          <BrandLine
            brand={payload.brand?.name}
            urlKey={payload.brand?.url_key}
            shipper={payload.supplier?.dikirim_oleh}
          />
        )}
      </View>
      <ContentSpec />
      <ReturnsBanner />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.lg, padding: space.lg },
  head: { gap: space.sm },
  name: { fontSize: 20, lineHeight: 27 },
  line: { flexDirection: 'row', alignItems: 'center' },
  warning: { fontSize: 13, color: RED },
});

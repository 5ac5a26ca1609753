import { useEffect, useEffectEvent } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CardProps } from '@/components/productCard/cardProps';
import { firstVariant } from '@/components/productCard/facts';
import ProductCard from '@/components/productCard/ProductCard';
import SideScroll from '@/kit/list/SideScroll';
import { eventName, trackClickEvent, trackRecommendationView } from '@/shop/analytics';
import { objectHelper } from '@/shop/recommendations';
import { useAppSelector } from '@/store/hooks';
import { colors, PrimaryText, SecondaryTextBold, space } from '@/theme';
import type { ProductListItem } from '@/types/product';
import Carousel from './Carousel';
import { blockEvent, blockOrigin, type RecommendationPlace } from './recommendationOrigin';
import { useSwipes } from './useSwipes';

interface Props extends RecommendationPlace, Pick<CardProps, 'callSnackbarWithAction'> {
  productRecommendation?: ProductListItem[] | null;
  title?: string;
  /** Shows one row to scroll instead of pages with two products. */
  scrollHorizontal?: boolean;
  leftTitle?: boolean;
  noWishlist?: boolean;
  /** The product that led to the block. */
  referrerProduct?: string;
  /** An opened product's page replaces this screen. */
  replaceNavigation?: boolean;
  styleCustom?: StyleProp<ViewStyle>;
}

const PER_PAGE = 2;

/** The blocks reported so far: a list or page mounts a block again when it is back in view. */
const reportedBlocks = new WeakSet<ProductListItem[]>();

const keyOf = (item: ProductListItem) => firstVariant(item)?.sku ?? item.url_key;

/** Products that the shopper may like as well. */
export default function ProductRecommendation(props: Props) {
  const {
    productRecommendation,
    title = 'Produk yang Mungkin Anda Suka',
    scrollHorizontal,
    leftTitle = scrollHorizontal,
    noWishlist = true,
    replaceNavigation = true,
    from,
    recommendationRes,
    variantRecommendationData,
  } = props;
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);

  const reportView = useEffectEvent(() => trackRecommendationView(blockEvent(props, customerId)));
  useEffect(() => {
    if (!productRecommendation?.length || reportedBlocks.has(productRecommendation)) return;
    reportedBlocks.add(productRecommendation);
    reportView();
  }, [productRecommendation]);

  const trackSwipes = useSwipes((direction) => {
    if (!recommendationRes) return;
    trackClickEvent({
      ...blockEvent(props, customerId),
      eventName: direction === 'right' ? eventName.RIGHT_SWIPE : eventName.LEFT_SWIPE,
    });
  });

  const products = productRecommendation ?? [];
  if (!products.length) return null;
  const isFromService = variantRecommendationData?.variation === 'Vue';
  const card = {
    itmData: blockOrigin(props),
    noWishlist,
    replaceNavigation: replaceNavigation && from !== 'wishlist',
    variantRecommendationData,
    referrerProduct: props.referrerProduct,
    vueRecommendation: isFromService,
    callSnackbarWithAction: props.callSnackbarWithAction,
  };
  const tile = (item: ProductListItem, index: number, look: object) => (
    <ProductCard
      key={keyOf(item)}
      {...card}
      {...look}
      itemData={isFromService ? objectHelper(item) : item}
      vueAiItem={item}
      recommendationIndex={index}
    />
  );

  const starts = products.flatMap((_, index) => (index % PER_PAGE ? [] : index));
  return (
    <View style={[styles.block, scrollHorizontal && styles.strip, props.styleCustom]}>
      <SecondaryTextBold
        role="heading"
        style={[
          styles.title,
          scrollHorizontal && [styles.small, styles.onBlue],
          !leftTitle && styles.centred,
        ]}
      >
        {title}
      </SecondaryTextBold>
      <PrimaryText
        allowFontScaling={false}
        style={[styles.note, scrollHorizontal && styles.onBlue, !leftTitle && styles.centred]}
      >
        *Perbedaan harga mungkin terjadi, harga terbaru tertera pada halaman detail produk
      </PrimaryText>
      {scrollHorizontal ? (
        <FlatList
          horizontal
          keyboardShouldPersistTaps="handled"
          data={products}
          keyExtractor={keyOf}
          renderScrollComponent={(row) => <SideScroll {...row} />}
          onScroll={trackSwipes}
          contentContainerStyle={styles.row}
          renderItem={({ item, index }) => tile(item, index, { minimize: true })}
        />
      ) : (
        <Carousel
          onScroll={trackSwipes}
          pages={starts.map((start) => {
            const page = products.slice(start, start + PER_PAGE);
            return {
              key: page.map(keyOf).join(),
              content: page.map((item, index) => tile(item, index, { fromProductList: true })),
            };
          })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.sm, paddingVertical: space.lg, backgroundColor: '#F9FAFC' },
  strip: { backgroundColor: '#E5F8FF' },
  title: { marginHorizontal: space.lg, fontSize: 18 },
  small: { fontSize: 16 },
  onBlue: { color: colors.secondary },
  note: { marginHorizontal: space.lg, fontSize: 11, lineHeight: 16 },
  centred: { textAlign: 'center' },
  row: { gap: space.sm, paddingHorizontal: space.lg },
});

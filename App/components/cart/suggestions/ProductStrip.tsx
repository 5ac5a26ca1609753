import { FlatList, StyleSheet, View } from 'react-native';
import SideScroll from '@/kit/list/SideScroll';
import Shimmer from '@/kit/loading/Shimmer';
import Section from '@/kit/section/Section';
import type { AppNavigationObject, TrackingOrigin } from '@/navigation/params';
import { radii, space } from '@/theme';
import type { ProductListItem } from '@/types/product';
import type { RecommendationOrigin } from '@/types/recommendation';
import { firstVariant } from '../../productCard/facts';
import ProductCard from '../../productCard/ProductCard';
import type { AddToCartPage, AddToCartProps } from '../adding/addToCartProps';
import PlainAddToCartButton from '../adding/PlainAddToCartButton';
import { useCartPage } from '../CartPageContext';

export interface StripProps
  extends Pick<AddToCartProps, 'callSnackbar' | 'callSnackbarWithAction'> {
  navigation?: AppNavigationObject;
}

interface Props extends StripProps {
  title: string;
  /** Undefined while the products are loading; the strip then shows placeholders. */
  products?: ProductListItem[];
  itmData?: TrackingOrigin;
  page: AddToCartPage;
  /** Opens the whole list. */
  onShowAll?: () => void;
  recommendation?: RecommendationOrigin;
}

/** Room for a price of millions beside its discount. */
const WIDTH = 160;
/** The height of most products with their button. */
const HEIGHT = 331;

/** A row of products, each with a button that puts it into the cart. */
export default function ProductStrip(props: Props) {
  const { title, itmData, page, onShowAll, recommendation } = props;
  // A product without a variant would show nothing but its button.
  const products = props.products?.filter((product) => firstVariant(product));
  // On the cart's screen the messages appear in the screen's message bar.
  const cartPage = useCartPage();
  const { callSnackbar, callSnackbarWithAction } = { ...props, ...cartPage };
  if (products?.length === 0) return null;
  return (
    <Section title={title} seeAll="Lihat semua" onSeeAll={onShowAll} style={styles.strip}>
      {products ? (
        <FlatList
          horizontal
          keyboardShouldPersistTaps="handled"
          data={products}
          keyExtractor={(product, index) => `${product.url_key} ${index}`}
          renderScrollComponent={(row) => <SideScroll {...row} />}
          contentContainerStyle={styles.row}
          renderItem={({ item, index }) => (
            <View style={styles.product}>
              <ProductCard
                itemData={item}
                itmData={itmData}
                vueRecommendation={!!recommendation}
                fromCart
                isWish={page === 'wishlistcart'}
                variantRecommendationData={recommendation}
                vueAiItem={recommendation && item}
                recommendationIndex={index}
                referrerPage={cartPage.referrerPage}
                callSnackbarWithAction={callSnackbarWithAction}
                style={styles.card}
              />
              <PlainAddToCartButton
                callSnackbar={callSnackbar}
                callSnackbarWithAction={callSnackbarWithAction}
                page={page}
                itmData={itmData}
                payload={item}
                activeVariant={firstVariant(item) ?? {}}
                quantity={1}
              />
            </View>
          )}
        />
      ) : (
        <View role="progressbar" accessible aria-label="Memuat" style={[styles.row, styles.coming]}>
          {['1', '2', '3'].map((key) => (
            <Shimmer key={key} width={WIDTH} height={HEIGHT} radius={radii.md} />
          ))}
        </View>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  strip: { paddingTop: space.lg, paddingBottom: space.lg },
  row: { gap: space.md, paddingHorizontal: space.lg },
  coming: { flexDirection: 'row', overflow: 'hidden' },
  product: { width: WIDTH, justifyContent: 'space-between', gap: space.sm },
  card: { width: WIDTH },
});

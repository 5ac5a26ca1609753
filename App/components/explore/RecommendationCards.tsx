import { StyleSheet, View } from 'react-native';
import BorderedProductCard from '@/components/productCard/BorderedProductCard';
import { skuOf } from '@/components/productCard/facts';
import ProductRow from '@/components/productCard/row/ProductRow';
import { useSwipes } from '@/components/productPage/recommendations/useSwipes';
import type { TrackingOrigin } from '@/navigation/params';
import { objectHelper } from '@/shop/recommendations';
import { useAppSelector } from '@/store/hooks';
import { space } from '@/theme';
import type { RecommendationModule } from '@/types/recommendation';
import {
  blockEvent,
  type RecommendationHost,
  recommendationData,
  reportSwipe,
} from './recommendations';

interface Props {
  host: RecommendationHost;
  productModule: RecommendationModule;
  journeyMetadata?: unknown;
  itmData: TrackingOrigin;
  toggleWishlist?: (message: string) => void;
}

/** The recommended products: in two columns on the home tab, elsewhere in a row. */
export default function RecommendationCards(props: Props) {
  const { host, productModule, journeyMetadata, itmData, toggleWishlist } = props;
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const trackSwipes = useSwipes((direction) =>
    reportSwipe(blockEvent(host, productModule, journeyMetadata, customerId), direction),
  );
  const card = {
    itmData,
    vueRecommendation: true,
    variantRecommendationData: recommendationData(host, productModule, journeyMetadata),
    fromZimo: host.fromZimo,
    micrositeName: host.micrositeName,
    fromProductList: true,
    activeIndexName: 'Spesial Rekomendasi',
    wishlistRequest: toggleWishlist,
  };
  if (!host.home)
    return <ProductRow bordered products={productModule.data} card={card} onScroll={trackSwipes} />;
  return (
    <View style={styles.grid}>
      {productModule.data.map((item, index) => (
        <BorderedProductCard
          {...card}
          // biome-ignore lint/suspicious/noArrayIndexKey: the service may name a product twice
          key={`${skuOf(item)} ${index}`}
          itemData={objectHelper(item)}
          vueAiItem={item}
          recommendationIndex={index}
          fromHome
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});

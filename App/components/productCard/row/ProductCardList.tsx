import type { ReactElement, ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import SideScroll from '@/kit/list/SideScroll';
import type { ViewableItems } from '@/kit/list/visibleRangeOf';
import type { TrackingOrigin } from '@/navigation/params';
import { space } from '@/theme';
import type { ProductListItem } from '@/types/product';
import BorderedProductCard from '../BorderedProductCard';
import type { CardProps } from '../cardProps';
import { skuOf } from '../facts';
import ProductThumbnail from './ProductThumbnail';

interface Props {
  products?: ProductListItem[] | null;
  itmData?: TrackingOrigin;
  /** Up to three thumbnails, for the search page. */
  FromIndexSearch?: boolean;
  /** Two columns on the home tab. */
  home?: boolean;
  /** Any of these three gives one row that scrolls sideways. */
  fromZimo?: boolean;
  fromWishlist?: boolean;
  fromPdp?: boolean;
  /** The tab that shows the list. */
  activeIndexName?: string;
  /** The products are the customer's wishes. */
  isWishes?: boolean;
  onUnwish?: CardProps['onUnwish'];
  /** The content page that shows the list. */
  micrositeName?: string;
  /** Called with a message for the shopper after a change of the wishlist. */
  toggleWishlist?: (message: string) => void;
  emptyComponent?: ReactNode;
  /**
   * For a row that loads page by page: `onEnd` requests the next page, `end` follows the last
   * product, and `onSight` gets the visible products; it must always be the same function.
   */
  onEnd?: () => void;
  end?: ReactElement;
  onSight?: (info: ViewableItems) => void;
}

const THUMBNAILS = 3;

/** Without a campaign of its own, the list is reported under the sku of its first product. */
const withCampaign = (itmData: TrackingOrigin, products: ProductListItem[]): TrackingOrigin => ({
  ...itmData,
  itm_campaign:
    itmData.itm_campaign && itmData.itm_campaign !== 'undefined'
      ? itmData.itm_campaign
      : skuOf(products[0]),
});

const keyOf = (item: ProductListItem, index: number) => `${skuOf(item)} ${index}`;

export default function ProductCardList(props: Props) {
  const { products, itmData = {}, FromIndexSearch, home, fromZimo, activeIndexName } = props;
  const { toggleWishlist, emptyComponent } = props;
  if (!products?.length) return emptyComponent;
  const card = {
    itmData: withCampaign(itmData, products),
    activeIndexName,
    micrositeName: props.micrositeName,
    fromProductList: true,
    isWish: props.isWishes,
    onUnwish: props.onUnwish,
    wishlistRequest: toggleWishlist,
  };

  if (!home && (fromZimo || props.fromWishlist || props.fromPdp))
    return (
      <FlatList
        horizontal
        data={products}
        keyExtractor={keyOf}
        renderScrollComponent={(row) => <SideScroll {...row} />}
        contentContainerStyle={styles.row}
        onEndReached={props.onEnd}
        onViewableItemsChanged={props.onSight}
        ListFooterComponent={props.end}
        renderItem={({ item }) => (
          <BorderedProductCard {...card} itemData={item} fromZimo={fromZimo} horizontalMode />
        )}
      />
    );

  if (FromIndexSearch)
    return (
      <View style={styles.wrap}>
        {products.slice(0, THUMBNAILS).map((item, index) => (
          <ProductThumbnail
            key={keyOf(item, index)}
            itemData={item}
            itmData={{ ...itmData, itm_campaign: 'last-search' }}
          />
        ))}
      </View>
    );

  return (
    <View style={styles.wrap}>
      {products.map((item, index) => (
        <BorderedProductCard
          {...card}
          key={keyOf(item, index)}
          itemData={item}
          fromHome={home}
          replaceNavigation={!home}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: space.sm, paddingHorizontal: space.lg, paddingVertical: space.sm },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});

import { type ComponentProps, type ReactElement, type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import ListPills from '@/components/catalogue/ListPills';
import ProductListFallback from '@/components/catalogue/ProductListFallback';
import type ProductNotFound from '@/components/catalogue/ProductNotFound';
import HeaderComponent from '@/components/header/HeaderComponent';
import type ProductCell from '@/components/productCard/grid/ProductCell';
import ProductGrid from '@/components/productCard/grid/ProductGrid';
import { useWishlistMessages } from '@/components/productCard/wishlist/useWishlistMessages';
import { setRatingForHomepage } from '@/components/rating/ratingRecord';
import type { Pages } from '@/http/pagination';
import ListFoot from '@/kit/list/ListFoot';
import Shimmer from '@/kit/loading/Shimmer';
import Page from '@/kit/page/Page';
import { useRetryOffer } from '@/kit/page/useRetryOffer';
import { colors, radii, space } from '@/theme';
import ProductCountBanner from './ProductCountBanner';
import RecommendedProducts from './RecommendedProducts';
import { useCmsBlockPlace } from './useCmsBlockPlace';

type GridProps<Row> = ComponentProps<typeof ProductGrid<Row>>;
type CellProps = ComponentProps<typeof ProductCell>;

interface Props<Row>
  extends Pick<
      GridProps<Row>,
      'ref' | 'rows' | 'keyOf' | 'isWide' | 'onEnd' | 'nearEnd' | 'onSight' | 'onRefresh'
    >,
    Required<Pick<CellProps, 'itmData'>>,
    Pick<ComponentProps<typeof ListPills>, 'columns' | 'onColumns'> {
  /** Identifies the list; with another name, the page starts at its top again. */
  name: string;
  list: Pages<unknown> & { total: number };
  /** The products, or something that they wait for, are loading. */
  isBusy: boolean;
  onRetry: () => void;
  /** Further props for the header. */
  bar?: Partial<ComponentProps<typeof HeaderComponent>>;
  /** The bar and the pills stay in place; without it they scroll with the list. */
  hasFixedBar?: boolean;
  /** The filter and the order. */
  pills: ReactNode;
  /** What shows above the products if it is known in time, and else further down. */
  head: { isKnown: boolean; content: ReactElement | null };
  category?: string;
  keyword: string;
  recommended: Omit<ComponentProps<typeof RecommendedProducts>, 'onWish' | 'campaign'>;
  notFound: Omit<ComponentProps<typeof ProductNotFound>, 'toggleWishlist'>;
  /** Follows the last product. */
  end?: ReactNode;
  /** Renders one row; `cell` has the props that all products share. */
  children: (
    row: Row,
    cell: Pick<CellProps, 'columns' | 'itmData' | 'wishlistRequest'>,
  ) => ReactElement | null;
}

/** The layout that the product list of a category and the search results share. */
export default function ProductListPage<Row>({
  name,
  list,
  isBusy,
  onRetry,
  bar,
  hasFixedBar = false,
  pills,
  columns,
  onColumns,
  head,
  category = 'Semua Kategori',
  keyword,
  itmData,
  recommended,
  notFound,
  end,
  rows,
  onEnd,
  children,
  ...grid
}: Props<Row>) {
  const { top } = useSafeAreaInsets();
  const { count, total, error, fetching } = list;
  const hasProducts = list.entries.length > 0;
  const isLost = !hasProducts && error !== '' && !list.isRefused;
  const { snackbar, tellWithWishlistLink } = useWishlistMessages();
  // A next page that fails shows its message at the end of the list instead.
  useRetryOffer(snackbar, count || isLost ? '' : error, onRetry);
  const cell = { columns, itmData, wishlistRequest: tellWithWishlistLink };
  const place = useCmsBlockPlace(name, hasProducts, head.isKnown);
  useEffect(() => {
    setRatingForHomepage('PCPPage');
  }, []);

  const controls = (
    <>
      <HeaderComponent
        home
        search={keyword}
        searchBarcode
        cartIcon
        noSafeHeader={!hasFixedBar}
        itmData={itmData}
        pageType="category"
        {...bar}
      />
      <ListPills columns={columns} onColumns={onColumns}>
        {pills}
      </ListPills>
    </>
  );
  const recommendedRow = recommended.row && (
    <RecommendedProducts
      {...recommended}
      onWish={tellWithWishlistLink}
      campaign={itmData.itm_campaign}
    />
  );
  const isStale = hasFixedBar && hasProducts && fetching && !count;
  return (
    <Page
      snackbar={snackbar}
      header={hasFixedBar ? controls : <View style={[styles.statusBar, { height: top }]} />}
    >
      <View aria-busy={isStale} style={[styles.list, isStale && styles.old]}>
        <ProductGrid
          {...grid}
          key={name}
          rows={place ? rows : noRows}
          columns={columns}
          header={
            <>
              {!hasFixedBar && controls}
              {place === 'above' && head.content}
              {place && hasProducts ? (
                <ProductCountBanner productInfo={{ category, name: keyword, total }} />
              ) : (
                (hasProducts || isBusy) && (
                  <Shimmer height={42} radius={radii.md} style={styles.count} />
                )
              )}
            </>
          }
          empty={
            <>
              <ProductListFallback
                {...notFound}
                isBusy={hasProducts || isBusy}
                list={list}
                onRetry={onRetry}
                toggleWishlist={tellWithWishlistLink}
              />
              {/* Below a fixed bar, the row belongs to the products. */}
              {!hasFixedBar && !hasProducts && !isBusy && recommendedRow}
            </>
          }
          late={[place === 'below' && head.isKnown ? head.content : null, recommendedRow]}
          footer={
            <>
              {hasProducts && end}
              <ListFoot
                fetching={fetching && total > 0}
                hasFailed={error !== '' && !isLost}
                onRetry={onRetry}
              />
            </>
          }
          onEnd={hasProducts ? onEnd : undefined}
        >
          {(row) => children(row, cell)}
        </ProductGrid>
      </View>
    </Page>
  );
}

const noRows: never[] = [];

const styles = StyleSheet.create({
  statusBar: { backgroundColor: colors.secondary },
  list: { flex: 1 },
  old: { opacity: 0.5 },
  count: { width: 'auto', marginHorizontal: space.lg, marginVertical: space.sm },
});

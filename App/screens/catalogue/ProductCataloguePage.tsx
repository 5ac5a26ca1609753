import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import CategoryCmsBlock from '@/components/catalogue/CategoryCmsBlock';
import ProductFilter from '@/components/catalogue/filter/ProductFilter';
import ListFoot from '@/components/catalogue/ListFoot';
import ListPills, { type Columns } from '@/components/catalogue/ListPills';
import type { CatalogueListContext } from '@/components/catalogue/listContext';
import { firstHandler, isFiltered } from '@/components/catalogue/listQuery';
import ProductCountBanner from '@/components/catalogue/ProductCountBanner';
import ProductSortPicker from '@/components/catalogue/ProductSortPicker';
import { ContextProvider } from '@/components/context/PageContext';
import EmptyView from '@/components/EmptyView';
import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/components/Page';
import { firstVariant } from '@/components/product/facts';
import ProductCell from '@/components/product/ProductCell';
import ProductGrid from '@/components/product/ProductGrid';
import ProductGridPlaceholder from '@/components/product/ProductGridPlaceholder';
import ProductNotFound from '@/components/product/ProductNotFound';
import ProductRecommendation from '@/components/productDetail/ProductRecommendation';
import { setRatingForHomepage } from '@/components/rating/ratingRecord';
import { viewProductCataloguePage } from '@/library/analytics';
import { CONNECTION_FAILURE } from '@/library/http/outcome';
import type { ScreenProps, TrackingOrigin } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ProductActions from '@/store/product';
import type { ProductListItem } from '@/types/product';
import { sourceOf } from './listSource';
import { reportListView } from './reportListView';
import UnderHead from './UnderHead';
import { useCatalogueList } from './useCatalogueList';
import { useCategoryRecommendation } from './useCategoryRecommendation';
import { useListMessages } from './useListMessages';

const offline = require('@/assets/images/offline.webp');
const notFound = require('@/assets/images/not-found.webp');

const companyPaths: Partial<Record<string, string>> = { ZBT: '/orv', NWK: '/domvela' };

const noOrigin: TrackingOrigin = {};

/** Stands for the row of recommended products among the products of the list. */
const RECOMMENDED = 'recommended';
type Row = ProductListItem | typeof RECOMMENDED;

/** What was asked for comes first: the recommendations follow after three lines of it. */
const withRecommended = (products: ProductListItem[], columns: number): Row[] => {
  const place = 3 * columns;
  return [...products.slice(0, place), RECOMMENDED, ...products.slice(place)];
};

/** The products of a category or keyword. */
export default function ProductCataloguePage({
  navigation,
  route,
}: ScreenProps<'ProductCataloguePage'>) {
  const {
    itmParameter = noOrigin,
    itmData = itmParameter,
    parentData,
    ignoreCampaign,
  } = route.params ?? {};
  const source = sourceOf(route.params);
  const { urlKey, keyword, companyCode, isLinked } = source;
  const { list, actions } = useCatalogueList(source);
  const { handler, detail, products, total, fetchingProduct, fetchingDetail, error } = list;
  const [columns, setColumns] = useState<Columns>(2);
  const grid = useRef<FlashListRef<Row>>(null);
  const hasProducts = products.length > 0;
  // The end of the list tells of its next page by itself.
  const isOutdated = hasProducts && handler.from === 0;
  const { bar, showWish } = useListMessages(isOutdated ? error : '', actions.retry);

  const [referrerPage] = useState(() => navigation.getState().routes.at(-2)?.name);
  const recommended = useCategoryRecommendation(detail, itmData, referrerPage);
  const rows = recommended ? withRecommended(products, columns) : products;

  const scrollToProducts = () => {
    grid.current?.scrollToIndex({ index: 0, viewPosition: 0.22, animated: true }).catch(() => {});
  };

  // Another screen may ask the list to go back to its first product.
  const dispatch = useAppDispatch();
  const isAskedToScroll = useAppSelector(({ product }) => product.productScroll);
  const goToStart = useEffectEvent(scrollToProducts);
  useEffect(() => {
    if (!isAskedToScroll || !hasProducts) return;
    goToStart();
    dispatch(ProductActions.productScrollInit());
  }, [isAskedToScroll, hasProducts, dispatch]);

  useEffect(() => {
    setRatingForHomepage('PCPPage');
  }, []);
  const isReported = useRef(false);
  const shownName = urlKey ? detail && (detail.title ?? '') : keyword;
  const report = useEffectEvent((name: string) => {
    if (isReported.current || isLinked) return;
    isReported.current = true;
    reportListView(name, itmData);
  });
  useEffect(() => {
    if (shownName !== null) report(shownName);
  }, [shownName]);
  useEffect(() => {
    if (detail) viewProductCataloguePage(detail.name);
  }, [detail]);

  const context: CatalogueListContext = {
    handler,
    setHandler: async (next) => {
      await actions.setHandler(next);
      scrollToProducts();
    },
    // Without a category its products can't be asked for.
    fetchingProduct: fetchingProduct || fetchingDetail,
    isFiltered: isFiltered(handler),
    dataCategoryDetail: detail,
    urlKey,
    search: keyword,
    buParam: companyPaths[companyCode],
  };

  const { itm_campaign: _, ...withoutCampaign } = itmData;
  const hasBlock = columns === 2 && !!urlKey;
  const headOf = (arrived: () => void) => (
    <>
      {hasBlock && (
        <CategoryCmsBlock
          itmData={ignoreCampaign ? withoutCampaign : itmData}
          urlKey={urlKey}
          companyCode={companyCode}
          onArrival={arrived}
        />
      )}
      <ProductCountBanner
        productInfo={{ category: detail?.name ?? 'Semua Kategori', name: keyword, total }}
      />
    </>
  );

  const cellOf = (row: Row) => {
    if (row === RECOMMENDED)
      return (
        <ProductRecommendation
          {...recommended}
          from="pcp"
          types="category"
          title="Produk pilihan untuk anda"
          campaign={itmData.itm_campaign}
          referrerPage={referrerPage}
          scrollHorizontal
          noWishlist={false}
          replaceNavigation={false}
        />
      );
    return (
      <ProductCell columns={columns} itemData={row} itmData={itmData} wishlistRequest={showWish} />
    );
  };

  const body = () => {
    if (hasProducts)
      return (
        <UnderHead parts={hasBlock ? 1 : 0}>
          {(arrived) => (
            <ProductGrid<Row>
              ref={grid}
              rows={rows}
              columns={columns}
              isWide={(row) => row === RECOMMENDED}
              keyOf={(row, at) => (row === RECOMMENDED ? row : `${firstVariant(row)?.sku} ${at}`)}
              header={headOf(arrived)}
              footer={
                <ListFoot
                  isFetching={fetchingProduct}
                  hasFailed={Boolean(error)}
                  onRetry={actions.retry}
                />
              }
              onEnd={actions.more}
              onRefresh={actions.refresh}
            >
              {cellOf}
            </ProductGrid>
          )}
        </UnderHead>
      );
    if (error)
      return (
        <EmptyView
          picture={error === CONNECTION_FAILURE ? offline : notFound}
          text={error}
          action={{ title: 'Coba Lagi', onPress: actions.retry }}
        />
      );
    if (fetchingProduct || fetchingDetail) return <ProductGridPlaceholder />;
    return (
      <ProductNotFound
        isFiltered={isFiltered(handler)}
        resetProductsHandler={() => actions.setHandler(firstHandler)}
        toggleWishlist={showWish}
      />
    );
  };

  return (
    <ContextProvider value={context}>
      <Page
        snackbar={bar}
        header={
          <HeaderComponent
            home
            search={keyword}
            searchBarcode
            cartIcon
            itmData={itmData}
            urlKey={urlKey}
            pageType="category"
            categoryName={parentData?.[0]?.name ?? ''}
          />
        }
      >
        <ListPills columns={columns} onColumns={setColumns}>
          <ProductFilter key={`${urlKey} ${keyword}`} />
          <ProductSortPicker />
        </ListPills>
        {body()}
      </Page>
    </ContextProvider>
  );
}

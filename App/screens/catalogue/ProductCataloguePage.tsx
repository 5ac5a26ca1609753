import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { entryOf } from '@/basics/entryOf';
import ProductFilter from '@/components/catalogue/filter/ProductFilter';
import ListPills, { type Columns } from '@/components/catalogue/ListPills';
import { sourceOf } from '@/components/catalogue/list/listSource';
import { useCatalogueList } from '@/components/catalogue/list/useCatalogueList';
import type { CatalogueListContext } from '@/components/catalogue/listContext';
import { firstHandler, isFiltered } from '@/components/catalogue/listQuery';
import ProductNotFound from '@/components/catalogue/ProductNotFound';
import ProductSortPicker from '@/components/catalogue/ProductSortPicker';
import HeaderComponent from '@/components/header/HeaderComponent';
import { skuOf } from '@/components/productCard/facts';
import ProductCell from '@/components/productCard/grid/ProductCell';
import ProductGrid from '@/components/productCard/grid/ProductGrid';
import ProductGridPlaceholder from '@/components/productCard/grid/ProductGridPlaceholder';
import { setRatingForHomepage } from '@/components/rating/ratingRecord';
import { ContextProvider } from '@/kit/context/PageContext';
import ListFoot from '@/kit/list/ListFoot';
import Shimmer from '@/kit/loading/Shimmer';
import FailureView from '@/kit/page/FailureView';
import Page from '@/kit/page/Page';
import type { ScreenProps, TrackingOrigin } from '@/navigation/params';
import { viewProductCataloguePage } from '@/shop/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ProductActions from '@/store/product';
import { colors, radii, space } from '@/theme';
import type { ProductListItem } from '@/types/product';
import CategoryCmsBlock from './cms/CategoryCmsBlock';
import { useCmsBlock } from './cms/useCmsBlock';
import ProductCountBanner from './ProductCountBanner';
import RecommendedProducts from './RecommendedProducts';
import { useCategoryRecommendation } from './useCategoryRecommendation';
import { useHead } from './useHead';
import { useListMessages } from './useListMessages';
import { useListReport } from './useListReport';

const companyPaths: Partial<Record<string, string>> = { ZBT: '/orv', NWK: '/domvela' };

const noOrigin: TrackingOrigin = {};
const noProducts: ProductListItem[] = [];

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
  const { top } = useSafeAreaInsets();
  const source = sourceOf(route.params);
  const { urlKey, keyword, companyCode, isLinked } = source;
  const { list, actions } = useCatalogueList(source);
  const { handler, detail, entries: products, total, isFetching, error } = list;
  const [columns, setColumns] = useState<Columns>(2);
  const grid = useRef<FlashListRef<ProductListItem>>(null);
  const hasProducts = products.length > 0;
  const retry = () => {
    // A list that loads from its first page scrolls to the top.
    if (!list.count) grid.current?.scrollToOffset({ offset: 0, animated: true });
    actions.retry();
  };
  // A next page that fails shows its message at the end of the list instead.
  const isLost = !hasProducts && error !== '' && !list.isRefused;
  const { bar, showWish } = useListMessages(list.count || isLost ? '' : error, retry);
  const hasBlock = columns === 2 && !!urlKey;
  const editors = useCmsBlock(urlKey, companyCode);
  const place = useHead(`${urlKey} ${keyword}`, hasProducts, !hasBlock || editors.isKnown);

  const [referrerPage] = useState(() => navigation.getState().routes.at(-2)?.name);
  const recommended = useCategoryRecommendation(detail, itmData, referrerPage);

  // Another screen may ask the list to go back to its first product.
  const dispatch = useAppDispatch();
  const isAskedToScroll = useAppSelector(({ product }) => product.productScroll);
  useEffect(() => {
    if (!isAskedToScroll || !hasProducts) return;
    grid.current?.scrollToIndex({ index: 0, animated: true }).catch(() => {});
    dispatch(ProductActions.productScrollInit());
  }, [isAskedToScroll, hasProducts, dispatch]);

  useEffect(() => {
    setRatingForHomepage('PCPPage');
  }, []);
  const shownName = urlKey ? detail && (detail.title ?? '') : keyword;
  useListReport(isLinked ? null : shownName, itmData);
  useEffect(() => {
    if (detail) viewProductCataloguePage(detail.name);
  }, [detail]);

  const isBusy = isFetching || list.fetchingDetail;
  const context: CatalogueListContext = {
    flatlist: grid,
    handler,
    setHandler: actions.setHandler,
    dataProduct: { total, products },
    // The products are requested after their category, so both requests count.
    fetchingProduct: isBusy,
    isFiltered: isFiltered(handler),
    dataCategoryDetail: detail,
    urlKey,
    search: keyword,
    buParam: entryOf(companyPaths, companyCode),
  };

  const { itm_campaign: _, ...withoutCampaign } = itmData;
  const block = hasBlock && editors.data && (
    <CategoryCmsBlock
      cmsParam={editors}
      itmData={ignoreCampaign ? withoutCampaign : itmData}
      urlKey={urlKey}
      companyCode={companyCode}
    />
  );
  const header = (
    <>
      <HeaderComponent
        home
        search={keyword}
        searchBarcode
        cartIcon
        noSafeHeader
        itmData={itmData}
        urlKey={urlKey}
        pageType="category"
        categoryName={parentData?.[0]?.name ?? ''}
      />
      <ListPills columns={columns} onColumns={setColumns}>
        <ProductFilter {...context} />
        <ProductSortPicker {...context} />
      </ListPills>
      {place === 'above' && block}
      {place && hasProducts ? (
        <ProductCountBanner
          productInfo={{ category: detail?.name ?? 'Semua Kategori', name: keyword, total }}
        />
      ) : (
        (hasProducts || isBusy) && <Shimmer height={42} radius={radii.md} style={styles.count} />
      )}
    </>
  );

  return (
    <ContextProvider value={context}>
      <Page snackbar={bar} header={<View style={[styles.statusBar, { height: top }]} />}>
        <ProductGrid
          // Another list begins at its top.
          key={`${urlKey} ${keyword}`}
          ref={grid}
          rows={place ? products : noProducts}
          columns={columns}
          keyOf={(item, index) => `${skuOf(item)} ${index}`}
          header={header}
          empty={
            hasProducts || isBusy ? (
              <ProductGridPlaceholder />
            ) : isLost ? (
              <FailureView error={error} onRetry={retry} />
            ) : (
              <ProductNotFound
                isFiltered={isFiltered(handler)}
                resetProductsHandler={() => actions.setHandler(firstHandler)}
                toggleWishlist={showWish}
              />
            )
          }
          late={[
            (place === 'below' && block) || null,
            recommended && (
              <RecommendedProducts
                row={recommended}
                onWish={showWish}
                from="pcp"
                types="category"
                title="Produk pilihan untuk anda"
                campaign={itmData.itm_campaign}
                referrerPage={referrerPage}
              />
            ),
          ]}
          footer={
            <ListFoot
              isFetching={isFetching && total > 0}
              hasFailed={Boolean(error) && !isLost}
              onRetry={retry}
            />
          }
          onEnd={actions.more}
          nearEnd={0.1}
          onSight={actions.see}
          // Returns no promise, so the list shows no spinner while it refreshes.
          onRefresh={() => {
            actions.refresh();
          }}
        >
          {(item) => (
            <ProductCell
              columns={columns}
              itemData={item}
              itmData={itmData}
              wishlistRequest={showWish}
            />
          )}
        </ProductGrid>
      </Page>
    </ContextProvider>
  );
}

const styles = StyleSheet.create({
  statusBar: { backgroundColor: colors.secondary },
  count: { width: 'auto', marginHorizontal: space.lg, marginVertical: space.sm },
});

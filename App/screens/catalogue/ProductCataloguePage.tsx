import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { entryOf } from '@/basics/entryOf';
import ProductFilter from '@/components/catalogue/filter/ProductFilter';
import type { Columns } from '@/components/catalogue/ListPills';
import { sourceOf } from '@/components/catalogue/list/listSource';
import { useCatalogueList } from '@/components/catalogue/list/useCatalogueList';
import type { CatalogueListContext } from '@/components/catalogue/listContext';
import { defaultFilterAndSort, isFiltered } from '@/components/catalogue/listQuery';
import ProductSortPicker from '@/components/catalogue/ProductSortPicker';
import { skuOf } from '@/components/productCard/facts';
import ProductCell from '@/components/productCard/grid/ProductCell';
import { ContextProvider } from '@/kit/context/PageContext';
import type { ScreenProps, TrackingOrigin } from '@/navigation/params';
import { viewProductCataloguePage } from '@/shop/analytics';
import type { ProductListItem } from '@/types/product';
import CategoryCmsBlock from './cms/CategoryCmsBlock';
import { useCmsBlock } from './cms/useCmsBlock';
import ProductListPage from './ProductListPage';
import { useCategoryRecommendation } from './useCategoryRecommendation';
import { useListReport } from './useListReport';
import { useScrollRequest } from './useScrollRequest';

const companyPaths: Partial<Record<string, string>> = { ZBT: '/orv', NWK: '/domvela' };

const noOrigin: TrackingOrigin = {};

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
  const { handler, detail, entries: products, total } = list;
  const [columns, setColumns] = useState<Columns>(2);
  const grid = useRef<FlashListRef<ProductListItem>>(null);
  useScrollRequest(grid, products.length > 0);

  const [referrerPage] = useState(() => navigation.getState().routes.at(-2)?.name);
  const recommendedRow = useCategoryRecommendation(detail, itmData, referrerPage);

  const shownName = urlKey ? detail && (detail.title ?? '') : keyword;
  useListReport(isLinked ? null : shownName, itmData);
  useEffect(() => {
    if (detail) viewProductCataloguePage(detail.name);
  }, [detail]);

  const isBusy = list.fetching || list.fetchingDetail;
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

  const hasBlock = columns === 2 && !!urlKey;
  const cmsBlock = useCmsBlock(urlKey, companyCode);
  const { itm_campaign: _, ...withoutCampaign } = itmData;
  const block = hasBlock && cmsBlock.data && (
    <CategoryCmsBlock
      cmsParam={cmsBlock}
      itmData={ignoreCampaign ? withoutCampaign : itmData}
      urlKey={urlKey}
      companyCode={companyCode}
    />
  );

  return (
    <ContextProvider value={context}>
      <ProductListPage
        name={`${urlKey} ${keyword}`}
        bar={{ urlKey, categoryName: parentData?.[0]?.name ?? '' }}
        pills={
          <>
            <ProductFilter {...context} />
            <ProductSortPicker {...context} />
          </>
        }
        columns={columns}
        onColumns={setColumns}
        head={{ isKnown: !hasBlock || cmsBlock.isKnown, content: block || null }}
        category={detail?.name}
        keyword={keyword}
        itmData={itmData}
        recommended={{
          row: recommendedRow,
          from: 'pcp',
          types: 'category',
          title: 'Produk pilihan untuk anda',
          referrerPage,
        }}
        notFound={{
          isFiltered: isFiltered(handler),
          resetProductsHandler: () => actions.setHandler(defaultFilterAndSort),
        }}
        ref={grid}
        list={list}
        isBusy={isBusy}
        rows={products}
        keyOf={(item, index) => `${skuOf(item)} ${index}`}
        onEnd={actions.more}
        nearEnd={0.1}
        onSight={actions.reportVisible}
        // Returns no promise, so the list shows no spinner while it refreshes.
        onRefresh={() => {
          actions.refresh();
        }}
        onRetry={() => {
          // A list that loads from its first page scrolls to the top.
          if (!list.count) grid.current?.scrollToOffset({ offset: 0, animated: true });
          actions.retry();
        }}
      >
        {(item, cell) => <ProductCell {...cell} itemData={item} />}
      </ProductListPage>
    </ContextProvider>
  );
}

import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import ListPills, { type Columns } from '@/components/catalogue/ListPills';
import PopUpFeedBack from '@/components/catalogue/PopUpFeedBack';
import ProductNotFound from '@/components/catalogue/ProductNotFound';
import HeaderComponent from '@/components/header/HeaderComponent';
import ProductCell from '@/components/productCard/grid/ProductCell';
import ProductGrid from '@/components/productCard/grid/ProductGrid';
import ProductGridPlaceholder from '@/components/productCard/grid/ProductGridPlaceholder';
import { setRatingForHomepage } from '@/components/rating/ratingRecord';
import { useAnswer } from '@/http/useAnswer';
import ListFoot from '@/kit/list/ListFoot';
import FailureView from '@/kit/page/FailureView';
import Page from '@/kit/page/Page';
import type { AppNavigationObject, ItemDetail, TrackingOrigin } from '@/navigation/params';
import { deviceDetails } from '@/platform/deviceDetails';
import { requests } from '@/shop/requests';
import { algoliaObjectHelper } from '@/shop/search/algoliaObjectHelper';
import { useAppSelector } from '@/store/hooks';
import CategoryCmsBlock from '../../cms/CategoryCmsBlock';
import { useCmsBlock } from '../../cms/useCmsBlock';
import ProductCountBanner from '../../ProductCountBanner';
import RecommendedProducts from '../../RecommendedProducts';
import { reportListView } from '../../reportListView';
import { useHead } from '../../useHead';
import { useListMessages } from '../../useListMessages';
import AlgoliaFilter from '../filter/AlgoliaFilter';
import { filterQuery, isFiltered, noSelection } from '../filter/filterQuery';
import { useSearchChoice } from '../filter/useSearchChoice';
import { indices, queryOf } from '../searchQuery';
import AlgoliaSortPicker from './AlgoliaSortPicker';
import { type Row, rowsOf } from './listRows';
import SearchSuggestionChips from './SearchSuggestionChips';
import { useProductSearch } from './useProductSearch';
import { useSearchRecommendation } from './useSearchRecommendation';

interface Props {
  keyword: string;
  itemDetail?: ItemDetail;
  itmData?: TrackingOrigin;
  navigation: AppNavigationObject;
  /** The name of the category that the keyword belongs to. */
  category?: string;
  resetProductsHandler: () => void;
}

/**
 * Where the page asks whether the search has helped: between the products, below a short list, or
 * nowhere once answered.
 */
type Feedback = 'between' | 'below' | 'answered';

const noRows: Row[] = [];

const keyOf = (row: Row, index: number) =>
  row.type === 'product' ? `${row.hit.objectID} ${row.hit.position}` : `${row.type} ${index}`;

export default function KeywordResults({
  keyword,
  itemDetail,
  itmData: given,
  navigation,
  category = 'Semua Kategori',
  resetProductsHandler,
}: Props) {
  const [opened] = useState(() => String(Math.floor(Date.now() / 1000)));
  const itmData: TrackingOrigin = { ...given, itm_uid: given?.itm_uid || opened };
  const userToken = useAppSelector(({ algoliaToken }) => algoliaToken.data);
  const { sortType, setSortType, selection, setSelection } = useSearchChoice(itemDetail);
  const [columns, setColumns] = useState<Columns>(2);
  const [feedback, setFeedback] = useState<Feedback>('between');
  const { list, actions } = useProductSearch({
    ...queryOf(keyword, userToken),
    indexName: indices[sortType],
    filters: filterQuery(selection),
  });
  const { entries: hits, count, total, banners, isFetching, error } = list;
  const grid = useRef<FlashListRef<Row>>(null);
  const isOutdated = !count && hits.length > 0;
  const { bar, showWish } = useListMessages(isOutdated ? error : '', actions.more);

  const suggestionData = useAnswer(requests.getSuggestions, keyword || undefined);

  const rows = rowsOf(hits, banners, columns);
  const hasQuestion = rows.some(({ type }) => type === 'feedback');
  const editors = useCmsBlock(`jual/${keyword}`);
  const isKnown = editors.isKnown && !suggestionData.fetching;
  const place = useHead(keyword, hits.length > 0, isKnown);

  const start = useEffectEvent(() => {
    setRatingForHomepage('PCPPage');
    reportListView(keyword, itmData);
  });
  useEffect(() => start(), []);

  // The page from which the shopper opened the search page.
  const [referrerPage] = useState(() => navigation.getState().routes.at(-3)?.name);
  const recommended = useSearchRecommendation(itmData.keyword, referrerPage);

  const toStart = () => grid.current?.scrollToOffset({ offset: 0, animated: true });

  const question = (
    <PopUpFeedBack
      footer
      trueWhite
      withHeight={feedback === 'below'}
      search={keyword}
      onDone={() => setFeedback('answered')}
    />
  );

  const cellOf = (row: Row) => {
    if (row.type === 'product')
      return (
        <ProductCell
          columns={columns}
          itemData={algoliaObjectHelper(row.hit)}
          itmData={itmData}
          wishlistRequest={showWish}
          algoliaTrackHit={row.hit}
        />
      );
    return row.type === 'feedback' && feedback === 'between' ? question : null;
  };

  const head = (
    <>
      <SearchSuggestionChips suggestionData={suggestionData} search={keyword} />
      <CategoryCmsBlock cmsParam={editors} itmData={itmData} urlKey={`jual/${keyword}`} />
    </>
  );

  const body = () => {
    if (hits.length)
      return (
        <View
          aria-busy={isFetching && isOutdated}
          style={[styles.list, isFetching && isOutdated && styles.outdated]}
        >
          <ProductGrid
            ref={grid}
            rows={place ? rows : noRows}
            columns={columns}
            isWide={({ type }) => type !== 'product'}
            keyOf={keyOf}
            header={
              <>
                {place === 'above' && head}
                {!!place && <ProductCountBanner productInfo={{ category, name: keyword, total }} />}
              </>
            }
            late={[
              place === 'below' && isKnown ? head : null,
              recommended && (
                <RecommendedProducts
                  row={recommended}
                  onWish={showWish}
                  from="result"
                  types="search"
                  title="Pencarian yang relevan untuk anda"
                  campaign={itmData.itm_campaign}
                  keyword={itmData.keyword}
                  device={deviceDetails.system}
                  referrerPage={referrerPage}
                />
              ),
            ]}
            empty={<ProductGridPlaceholder />}
            footer={
              <>
                {feedback === 'below' && question}
                <ListFoot
                  isFetching={!list.isComplete}
                  hasFailed={Boolean(error)}
                  onRetry={actions.more}
                />
              </>
            }
            onEnd={() => {
              if (feedback === 'between' && !hasQuestion) setFeedback('below');
              actions.more();
            }}
            nearEnd={0.3}
            onSight={actions.see}
            onRefresh={actions.refresh}
          >
            {cellOf}
          </ProductGrid>
        </View>
      );
    if (isFetching) return <ProductGridPlaceholder />;
    if (error) return <FailureView onRetry={actions.more} />;
    return (
      <ScrollView>
        <ProductNotFound
          isFiltered
          resetProductsHandler={resetProductsHandler}
          resetAlgoliaFilter={() =>
            isFiltered(selection) ? setSelection(noSelection) : actions.refresh()
          }
          toggleWishlist={showWish}
        />
      </ScrollView>
    );
  };

  return (
    <Page
      snackbar={bar}
      header={
        <HeaderComponent
          home
          search={keyword}
          searchBarcode
          cartIcon
          itmData={itmData}
          pageType="category"
        />
      }
    >
      <ListPills columns={columns} onColumns={setColumns}>
        <AlgoliaFilter
          search={keyword}
          algolia={selection}
          setAlgolia={(chosen) => {
            setSelection(chosen);
            toStart();
          }}
        />
        <AlgoliaSortPicker
          sortType={sortType}
          setSortType={(chosen) => {
            setSortType(chosen);
            toStart();
          }}
        />
      </ListPills>
      {body()}
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  outdated: { opacity: 0.5 },
});

import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Columns } from '@/components/catalogue/ListPills';
import PopUpFeedBack from '@/components/catalogue/PopUpFeedBack';
import ProductCell from '@/components/productCard/grid/ProductCell';
import { useAnswer } from '@/http/useAnswer';
import type { AppNavigationObject, PageTarget, TrackingOrigin } from '@/navigation/params';
import { deviceDetails } from '@/platform/deviceDetails';
import { requests } from '@/shop/requests';
import { algoliaObjectHelper } from '@/shop/search/algoliaObjectHelper';
import { useAppSelector } from '@/store/hooks';
import CategoryCmsBlock from '../../cms/CategoryCmsBlock';
import { useCmsBlock } from '../../cms/useCmsBlock';
import ProductListPage from '../../ProductListPage';
import { reportListView } from '../../reportListView';
import AlgoliaFilter from '../filter/AlgoliaFilter';
import { filterQuery, isFiltered, noSelection } from '../filter/filterQuery';
import { useSearchChoice } from '../filter/useSearchChoice';
import { indexNames, queryOf } from '../searchQuery';
import AlgoliaSortPicker from './AlgoliaSortPicker';
import { type Row, rowsOf } from './listRows';
import SearchSuggestionChips from './SearchSuggestionChips';
import { useProductSearch } from './useProductSearch';
import { useSearchRecommendation } from './useSearchRecommendation';

interface Props {
  keyword: string;
  itemDetail?: PageTarget;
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

const keyOf = (row: Row, index: number) =>
  row.type === 'product' ? `${row.hit.objectID} ${row.hit.position}` : `${row.type} ${index}`;

export default function KeywordResults({
  keyword,
  itemDetail,
  itmData: routeOrigin,
  navigation,
  category,
  resetProductsHandler,
}: Props) {
  const [openingTime] = useState(() => String(Math.floor(Date.now() / 1000)));
  const itmData: TrackingOrigin = { ...routeOrigin, itm_uid: routeOrigin?.itm_uid || openingTime };
  const userToken = useAppSelector(({ algoliaToken }) => algoliaToken.data);
  const { sortType, setSortType, selection, setSelection } = useSearchChoice(itemDetail);
  const [columns, setColumns] = useState<Columns>(2);
  const [feedback, setFeedback] = useState<Feedback>('between');
  const { list, actions } = useProductSearch({
    ...queryOf(keyword, userToken),
    indexName: indexNames[sortType],
    filters: filterQuery(selection),
  });
  const hasHits = list.entries.length > 0;
  const rows = rowsOf(list.entries, list.banners, columns);
  const grid = useRef<FlashListRef<Row>>(null);
  const toStart = () => grid.current?.scrollToOffset({ offset: 0, animated: true });

  const suggestionData = useAnswer(requests.getSuggestions, keyword || undefined);
  const cmsBlock = useCmsBlock(`jual/${keyword}`);
  const report = useEffectEvent(() => reportListView(keyword, itmData));
  useEffect(() => report(), []);

  // The page from which the shopper opened the search page.
  const [referrerPage] = useState(() => navigation.getState().routes.at(-3)?.name);
  const recommendedRow = useSearchRecommendation(itmData.keyword, referrerPage);

  const question = (
    <PopUpFeedBack
      footer
      trueWhite
      withHeight={feedback === 'below'}
      search={keyword}
      onDone={() => setFeedback('answered')}
    />
  );

  return (
    <ProductListPage
      name={keyword}
      hasFixedBar
      pills={
        <>
          <AlgoliaFilter
            search={keyword}
            algolia={selection}
            setAlgolia={(newSelection) => {
              setSelection(newSelection);
              toStart();
            }}
          />
          <AlgoliaSortPicker
            sortType={sortType}
            setSortType={(newSortType) => {
              setSortType(newSortType);
              toStart();
            }}
          />
        </>
      }
      columns={columns}
      onColumns={setColumns}
      head={{
        isKnown: cmsBlock.isKnown && !suggestionData.fetching,
        content: hasHits ? (
          <>
            <SearchSuggestionChips suggestionData={suggestionData} search={keyword} />
            <CategoryCmsBlock cmsParam={cmsBlock} itmData={itmData} urlKey={`jual/${keyword}`} />
          </>
        ) : null,
      }}
      category={category}
      keyword={keyword}
      itmData={itmData}
      recommended={{
        row: recommendedRow,
        from: 'result',
        types: 'search',
        title: 'Pencarian yang relevan untuk anda',
        keyword: itmData.keyword,
        device: deviceDetails.system,
        referrerPage,
      }}
      notFound={{
        isFiltered: true,
        resetProductsHandler,
        resetAlgoliaFilter: () =>
          isFiltered(selection) ? setSelection(noSelection) : actions.refresh(),
      }}
      end={feedback === 'below' && question}
      ref={grid}
      list={list}
      isBusy={list.fetching}
      rows={rows}
      isWide={({ type }) => type !== 'product'}
      keyOf={keyOf}
      onEnd={() => {
        const hasQuestion = rows.some(({ type }) => type === 'feedback');
        if (feedback === 'between' && !hasQuestion) setFeedback('below');
        actions.more();
      }}
      nearEnd={0.3}
      onSight={actions.reportVisible}
      onRefresh={actions.refresh}
      onRetry={actions.more}
    >
      {(row, cell) => {
        if (row.type === 'product')
          return (
            <ProductCell
              {...cell}
              itemData={algoliaObjectHelper(row.hit)}
              algoliaTrackHit={row.hit}
            />
          );
        return row.type === 'feedback' && feedback === 'between' ? question : null;
      }}
    </ProductListPage>
  );
}

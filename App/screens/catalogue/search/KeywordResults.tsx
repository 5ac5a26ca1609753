import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import CategoryCmsBlock from '@/components/catalogue/CategoryCmsBlock';
import ListFoot from '@/components/catalogue/ListFoot';
import ListPills, { type Columns } from '@/components/catalogue/ListPills';
import ProductCountBanner from '@/components/catalogue/ProductCountBanner';
import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/components/Page';
import Picture from '@/components/Picture';
import PopUpFeedBack from '@/components/PopUpFeedBack';
import ProductCell from '@/components/product/ProductCell';
import ProductGrid from '@/components/product/ProductGrid';
import ProductGridPlaceholder from '@/components/product/ProductGridPlaceholder';
import ProductNotFound from '@/components/product/ProductNotFound';
import ProductRecommendation from '@/components/productDetail/ProductRecommendation';
import { setRatingForHomepage } from '@/components/rating/ratingRecord';
import { useApiRequest } from '@/library/http/apiRequest';
import { pathOf } from '@/library/http/define';
import { CONNECTION_FAILURE } from '@/library/http/outcome';
import { requests } from '@/library/http/requests';
import { algoliaObjectHelper } from '@/library/search/algoliaObjectHelper';
import type { AppNavigationObject, TrackingOrigin } from '@/navigation/params';
import { useAppSelector } from '@/store/hooks';
import { radii } from '@/theme';
import { reportListView } from '../reportListView';
import UnderHead from '../UnderHead';
import { useListMessages } from '../useListMessages';
import AlgoliaFilter from './AlgoliaFilter';
import AlgoliaSortPicker from './AlgoliaSortPicker';
import { filterQuery, isFiltered, noSelection } from './filterQuery';
import { type Row, rowsOf } from './listRows';
import SearchSuggestionChips, { type SuggestionData } from './SearchSuggestionChips';
import { indices, queryOf, type SortType } from './searchQuery';
import { useProductSearch } from './useProductSearch';
import { useSearchRecommendation } from './useSearchRecommendation';

interface Props {
  keyword: string;
  itmData?: TrackingOrigin;
  navigation: AppNavigationObject;
}

const keyOf = (row: Row, at: number) =>
  row.type === 'product' ? `${row.hit.objectID} ${row.hit.position}` : `${row.type} ${at}`;

export default function KeywordResults({ keyword, itmData: given, navigation }: Props) {
  const [itmData] = useState<TrackingOrigin>(() => ({
    ...given,
    itm_uid: given?.itm_uid || String(Math.floor(Date.now() / 1000)),
  }));
  const userToken = useAppSelector(({ algoliaToken }) => algoliaToken.data);
  const [sortType, setSortType] = useState<SortType>('matching');
  const [selection, setSelection] = useState(noSelection);
  const [columns, setColumns] = useState<Columns>(2);
  const [hasAnswered, setHasAnswered] = useState(false);
  const { list, actions } = useProductSearch({
    ...queryOf(keyword, userToken),
    indexName: indices[sortType],
    filters: filterQuery(selection),
  });
  const { hits, total, hasMore, banners, fetching, failed } = list;
  const grid = useRef<FlashListRef<Row>>(null);
  const { bar, showWish } = useListMessages(failed === 0 ? CONNECTION_FAILURE : '', actions.retry);

  // The page before the search page, where that has opened this one.
  const [referrerPage] = useState(() => navigation.getState().routes.at(-3)?.name);
  const recommended = useSearchRecommendation(itmData.keyword, referrerPage);

  const suggestionData = useApiRequest<SuggestionData['data']>();
  const { get } = suggestionData;
  useEffect(() => {
    if (keyword) get(pathOf(requests.getSuggestions, keyword));
  }, [get, keyword]);

  const rows = rowsOf(
    hits,
    { banners, isRecommended: Boolean(recommended), isComplete: !hasMore },
    columns,
  );

  const reportView = useEffectEvent(() => reportListView(keyword, itmData));
  useEffect(() => {
    setRatingForHomepage('PCPPage');
    reportView();
  }, []);

  const toStart = () => grid.current?.scrollToOffset({ offset: 0, animated: true });

  const cellOf = (row: Row) => {
    switch (row.type) {
      case 'product':
        return (
          <ProductCell
            columns={columns}
            itemData={algoliaObjectHelper(row.hit)}
            itmData={itmData}
            wishlistRequest={showWish}
            algoliaTrackHit={row.hit}
          />
        );
      case 'banner':
        return <Picture path={row.banner.banner_image_url} fit="cover" style={styles.banner} />;
      case 'recommendation':
        return (
          <ProductRecommendation
            {...recommended}
            from="result"
            types="search"
            title="Pencarian yang relevan untuk anda"
            campaign={itmData.itm_campaign}
            keyword={itmData.keyword}
            referrerPage={referrerPage}
            scrollHorizontal
            noWishlist={false}
            replaceNavigation={false}
          />
        );
      default:
        return hasAnswered ? null : (
          <PopUpFeedBack trueWhite search={keyword} onDone={() => setHasAnswered(true)} />
        );
    }
  };

  const body = () => {
    if (hits.length)
      return (
        <View aria-busy={fetching === 0} style={[styles.list, fetching === 0 && styles.outdated]}>
          <UnderHead parts={2}>
            {(arrived) => (
              <ProductGrid
                ref={grid}
                rows={rows}
                columns={columns}
                isWide={({ type }) => type !== 'product'}
                keyOf={keyOf}
                header={
                  <>
                    <SearchSuggestionChips
                      suggestionData={suggestionData}
                      search={keyword}
                      onArrival={arrived}
                    />
                    <CategoryCmsBlock
                      itmData={itmData}
                      urlKey={`jual/${keyword}`}
                      onArrival={arrived}
                    />
                    <ProductCountBanner
                      productInfo={{ category: 'Semua Kategori', name: keyword, total }}
                    />
                  </>
                }
                footer={
                  <ListFoot
                    isFetching={fetching !== null}
                    hasFailed={failed !== null}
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
        </View>
      );
    if (fetching !== null) return <ProductGridPlaceholder />;
    return (
      <ProductNotFound
        isFiltered
        resetAlgoliaFilter={() =>
          isFiltered(selection) ? setSelection(noSelection) : actions.retry()
        }
        toggleWishlist={showWish}
      />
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
  banner: { width: '100%', aspectRatio: 4, borderRadius: radii.md },
});

import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, ScrollView, type TextInputInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { oneLineOf } from '@/basics/inputText';
import ProductGridPlaceholder from '@/components/productCard/grid/ProductGridPlaceholder';
import { setRatingForHomepage } from '@/components/rating/ratingRecord';
import { useHasPainted } from '@/kit/loading/useHasPainted';
import Page from '@/kit/page/Page';
import { useInFrontEffect } from '@/kit/page/useInFrontEffect';
import type { ScreenProps } from '@/navigation/params';
import { pageTypeVue, trackPageView } from '@/shop/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import LogActions from '@/store/log';
import MiscActions from '@/store/misc';
import PrevSearchActions from '@/store/prevSearch';
import { space } from '@/theme';
import SearchBar from './SearchBar';
import SearchStart from './suggestions/SearchStart';
import SearchSuggestion from './suggestions/SearchSuggestion';
import { useSuggestions } from './suggestions/useSuggestions';
import { useKeywordSearch } from './useKeywordSearch';

/** The shortest keyword that gets suggestions. */
const MIN_LENGTH = 3;

const noOrigin = {};

export default function SearchPage({ navigation, route }: ScreenProps<'SearchPage'>) {
  const {
    searchKeyword = '',
    itmData = noOrigin,
    urlKey,
    categoryName,
    referrerPage,
  } = route.params ?? {};
  const dispatch = useAppDispatch();
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const [lastParams, setLastParams] = useState(route.params);
  const [keyword, setKeyword] = useState(searchKeyword);
  // The search field of another page returns to this open page, with the keyword that it shows.
  if (lastParams !== route.params) {
    setLastParams(route.params);
    setKeyword(searchKeyword);
  }
  const input = useRef<TextInputInstance>(null);
  const isPainted = useHasPainted();
  const { bottom } = useSafeAreaInsets();
  const { search, cancel, isSearching } = useKeywordSearch(navigation, referrerPage);
  const isLongEnough = keyword.length >= MIN_LENGTH;
  const suggestions = useSuggestions(isLongEnough && isPainted ? keyword : '', isSearching);

  const reportView = useEffectEvent(() =>
    trackPageView(customerId, pageTypeVue.SEARCH, null, referrerPage),
  );
  useEffect(() => {
    if (!isPainted) return;
    reportView();
    dispatch(MiscActions.miscGetCustomRequest('custom_popular_search'));
    dispatch(MiscActions.miscPromoBannerRequest());
    dispatch(LogActions.popularSearchRequest());
    setRatingForHomepage('SearchPage');
    return Keyboard.dismiss;
  }, [dispatch, isPainted]);

  useInFrontEffect(() => input.current?.focus());

  const submit = (text: string, campaign?: string, isSuggestion?: boolean) => {
    // A phone's keyboard ends each word that it completes with a blank.
    const newKeyword = oneLineOf(text);
    Keyboard.dismiss();
    setKeyword(newKeyword);
    search(newKeyword, campaign, isSuggestion);
  };

  const body = () => {
    if (isSearching) return <ProductGridPlaceholder />;
    if (!isLongEnough) return <SearchStart onSearch={submit} />;
    return (
      <SearchSuggestion
        queries={suggestions.queries}
        hits={suggestions.hits}
        keyword={oneLineOf(keyword)}
        prevSearchAdd={(searchedKeyword) =>
          dispatch(PrevSearchActions.prevSearchAdd(searchedKeyword))
        }
        urlKeyCheck={submit}
        itmData={itmData}
        urlKey={urlKey}
        categoryName={categoryName}
      />
    );
  };

  return (
    <Page
      header={
        <SearchBar
          ref={input}
          keyword={keyword}
          onChange={(text) => {
            cancel();
            setKeyword(text);
            input.current?.focus();
          }}
          onSubmit={() => submit(keyword)}
        />
      }
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={{ paddingBottom: bottom + space.lg }}
      >
        {isPainted && body()}
      </ScrollView>
    </Page>
  );
}

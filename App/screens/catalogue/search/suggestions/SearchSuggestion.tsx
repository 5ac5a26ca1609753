import { FlatList, Pressable, View } from 'react-native';
import ProductCard from '@/components/productCard/ProductCard';
import { searchHistoryStyles } from '@/components/productCard/row/searchHistoryStyles';
import Icon from '@/kit/icon/Icon';
import SideScroll from '@/kit/list/SideScroll';
import { Navigate } from '@/navigation/NavigationService';
import type { TrackingOrigin } from '@/navigation/params';
import { algoliaObjectHelper } from '@/shop/search/algoliaObjectHelper';
import { useAppSelector } from '@/store/hooks';
import { colors, SecondaryText, SecondaryTextBold } from '@/theme';
import SuggestionRow from './SuggestionRow';
import { searchResultStyles as styles } from './searchResultStyles';
import { suggestionsOf } from './suggestions';
import type { Suggestions } from './useSuggestions';

interface Props extends Suggestions {
  /** What is typed. */
  keyword: string;
  /** Remembers a keyword as one of the last searches. */
  prevSearchAdd: (keyword: string) => void;
  /** Searches for a keyword. */
  urlKeyCheck: (keyword: string, campaign?: string, isSuggestion?: boolean) => void;
  itmData: TrackingOrigin;
  /** The category that the shopper came from. */
  urlKey?: string;
  categoryName?: string;
}

/** What the shopper may mean, while the keyword is typed. */
export default function SearchSuggestion({
  queries,
  hits,
  keyword,
  prevSearchAdd,
  urlKeyCheck,
  itmData,
  urlKey,
  categoryName,
}: Props) {
  const lastSearches = useAppSelector(({ prevSearch }) => prevSearch.data);

  const searchInCategory = () => {
    prevSearchAdd(keyword);
    Navigate('ProductCataloguePage', {
      itemDetail: { data: { url_key: urlKey }, search: keyword },
      itmData,
      parentData: [{ name: categoryName }],
    });
  };

  return (
    <View>
      {!!urlKey && !!categoryName && (
        <Pressable role="button" onPress={searchInCategory} style={styles.category}>
          <Icon name="list" size={18} color={colors.secondary} />
          <SecondaryText numberOfLines={1} style={styles.text}>
            Cari di <SecondaryTextBold>{categoryName}</SecondaryTextBold>
          </SecondaryText>
        </Pressable>
      )}
      <SuggestionRow
        icon="search"
        text="Cari "
        strong={keyword}
        onPress={() => urlKeyCheck(keyword)}
      />
      {suggestionsOf(keyword, lastSearches, queries).map(({ keyword: text, isEarlier }) => (
        <SuggestionRow
          key={text}
          icon={isEarlier ? 'clock' : 'search'}
          text={text}
          onPress={() => urlKeyCheck(text, isEarlier ? 'last-search' : 'suggestion', !isEarlier)}
        />
      ))}
      {hits.length > 0 && (
        <View style={styles.products}>
          <SecondaryTextBold
            role="heading"
            style={[searchHistoryStyles.headerText, styles.productsTitle]}
          >
            Produk
          </SecondaryTextBold>
          <FlatList
            horizontal
            data={hits}
            keyExtractor={({ objectID }) => objectID}
            renderScrollComponent={(row) => <SideScroll {...row} />}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.productRow}
            renderItem={({ item }) => (
              <ProductCard
                noWishlist
                itemData={algoliaObjectHelper(item)}
                itmData={{ itm_source: 'searching', itm_campaign: 'suggestion', keyword }}
                algoliaTrackHit={item}
                style={styles.product}
              />
            )}
          />
        </View>
      )}
    </View>
  );
}

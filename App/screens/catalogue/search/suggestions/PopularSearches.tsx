import { StyleSheet, View } from 'react-native';
import { searchHistoryStyles } from '@/components/productCard/row/searchHistoryStyles';
import { SecondaryTextBold, space } from '@/theme';
import type { NamedPromotion } from '@/types/content';
import KeywordChip from '../KeywordChip';
import { openPromotion } from '../openResult';

export interface Popular {
  promotions: NamedPromotion[];
  words: string[];
}

interface Props extends Popular {
  /** They came late: others stand on the page already, with their heading. */
  isMore?: boolean;
  onSearch: (keyword: string, campaign: string) => void;
}

/** Popular keywords and promotions. */
export default function PopularSearches({ promotions, words, isMore, onSearch }: Props) {
  if (!promotions.length && !words.length) return null;
  return (
    <View style={searchHistoryStyles.container}>
      {!isMore && (
        <SecondaryTextBold role="heading" style={searchHistoryStyles.headerText}>
          Pencarian Populer
        </SecondaryTextBold>
      )}
      <View style={styles.chips}>
        {promotions.map((promotion) => (
          <KeywordChip
            key={`${promotion.name} ${promotion.url_key}`}
            text={promotion.name}
            onPress={() => openPromotion(promotion, 'popular-search-promo')}
          />
        ))}
        {words.map((keyword) => (
          <KeywordChip
            key={keyword}
            text={keyword}
            onPress={() => onSearch(keyword, 'popular_search')}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});

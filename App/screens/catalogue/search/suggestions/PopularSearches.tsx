import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { searchHistoryStyles } from '@/components/productCard/row/searchHistoryStyles';
import { SecondaryTextBold, space } from '@/theme';
import type { NamedPromotion } from '@/types/content';
import KeywordChip from '../KeywordChip';
import { openPromotion } from '../openResult';

interface Props {
  promotions: NamedPromotion[];
  words: string[];
  onSearch: (keyword: string, campaign: string) => void;
}

/** Popular keywords and promotions. They stay as they were at first, so that nothing moves. */
export default function PopularSearches({ onSearch, ...given }: Props) {
  const [{ promotions, words }] = useState(given);
  if (!promotions.length && !words.length) return null;
  return (
    <View style={searchHistoryStyles.container}>
      <SecondaryTextBold role="heading" style={searchHistoryStyles.headerText}>
        Pencarian Populer
      </SecondaryTextBold>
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

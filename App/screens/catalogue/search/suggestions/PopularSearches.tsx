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

/**
 * Popular keywords and promotions. Those of the first render stay in place, so that nothing moves;
 * those that load later follow them.
 */
export default function PopularSearches({ onSearch, ...content }: Props) {
  const [firstContent] = useState(content);
  const words = firstContent.words.length ? firstContent.words : content.words;
  const latePromotions = firstContent.promotions.length ? [] : content.promotions;
  if (![firstContent.promotions, words, latePromotions].some(({ length }) => length)) return null;
  const chipOf = (promotion: NamedPromotion) => (
    <KeywordChip
      key={`${promotion.name} ${promotion.url_key}`}
      text={promotion.name}
      onPress={() => openPromotion(promotion, 'popular-search-promo')}
    />
  );
  return (
    <View style={searchHistoryStyles.container}>
      <SecondaryTextBold role="heading" style={searchHistoryStyles.headerText}>
        Pencarian Populer
      </SecondaryTextBold>
      <View style={styles.chips}>
        {firstContent.promotions.map(chipOf)}
        {words.map((keyword) => (
          <KeywordChip
            key={keyword}
            text={keyword}
            onPress={() => onSearch(keyword, 'popular_search')}
          />
        ))}
        {latePromotions.map(chipOf)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});

import { ScrollView, StyleSheet } from 'react-native';
import FadeIn from '@/kit/motion/FadeIn';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { space } from '@/theme';
import KeywordChip from '../KeywordChip';
import { openResult } from '../openResult';
import { keywordList } from '../searchRoutes';

interface SuggestionData {
  data: { query?: string }[] | null;
}

interface Props {
  suggestionData: SuggestionData;
  search: string;
}

/** Keywords that are related to the one of the list. */
export default function SearchSuggestionChips({ suggestionData: { data }, search }: Props) {
  const open = (query: string) => {
    trackMixpanel(eventType.SUGGESTION_KEYWORD_SEARCH_RESULT, {
      'Search Keywords': search || 'none',
      'Search Suggestions': query || 'none',
    });
    openResult(keywordList(query), {
      itm_source: 'searching',
      itm_campaign: 'suggestion',
      itm_term: query,
      keyword: query,
    });
  };

  const queries = data?.flatMap(({ query }) => query || []) ?? [];
  if (!queries.length) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.chips}
    >
      {queries.map((query, index) => (
        <FadeIn key={query} from="right" delay={index / 1000}>
          <KeywordChip text={query} onPress={() => open(query)} />
        </FadeIn>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  chips: { gap: space.sm, paddingHorizontal: space.lg, paddingVertical: space.sm },
});

import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { eventType, trackMixpanel } from '@/library/analytics';
import { useApiRequest } from '@/library/http/apiRequest';
import { pathOf } from '@/library/http/define';
import { requests } from '@/library/http/requests';
import { space } from '@/theme';
import KeywordChip from './KeywordChip';
import { openResult } from './openResult';
import { keywordList, originOf } from './searchRoutes';

/** Other keywords for what the list is about. */
interface Props {
  search: string;
  /** Runs once the chips, or their absence, are known. */
  onArrival?: () => void;
}

export default function SearchSuggestionChips({ search, onArrival }: Props) {
  const { get, data } = useApiRequest<{ query?: string }[]>();
  const arrived = useEffectEvent(() => onArrival?.());
  useEffect(() => {
    if (search) get(pathOf(requests.getSuggestions, search), null, () => arrived());
  }, [get, search]);

  const open = (query: string) => {
    trackMixpanel(eventType.SUGGESTION_KEYWORD_SEARCH_RESULT, {
      'Search Keywords': search || 'none',
      'Search Suggestions': query || 'none',
    });
    openResult(keywordList(query), originOf(query, 'suggestion'));
  };

  const queries = data?.flatMap(({ query }) => query || []) ?? [];
  if (!queries.length) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.chips}
    >
      {queries.map((query) => (
        <KeywordChip key={query} text={query} onPress={() => open(query)} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ chips: { gap: space.sm, padding: space.sm } });

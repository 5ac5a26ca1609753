import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet } from 'react-native';
import { useNativeDriver } from '@/components/motion/nativeDriver';
import { eventType, trackMixpanel } from '@/library/analytics';
import { space } from '@/theme';
import KeywordChip from './KeywordChip';
import { openResult } from './openResult';
import { keywordList } from './searchRoutes';

export interface SuggestionData {
  data: { query?: string }[] | null;
  fetching: boolean;
}

interface Props {
  suggestionData: SuggestionData;
  /** What the list is about. */
  search: string;
  /** Runs once the chips, or their absence, are known. */
  onArrival?: () => void;
}

const FADE = 800;

/** Other keywords for what the list is about. */
export default function SearchSuggestionChips({ suggestionData, search, onArrival }: Props) {
  const { data, fetching } = suggestionData;
  const queries = data?.flatMap(({ query }) => query || []) ?? [];
  const hasChips = queries.length > 0;

  const arrived = useEffectEvent(() => onArrival?.());
  useEffect(() => {
    if (!fetching) arrived();
  }, [fetching]);

  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const easing = Easing.out(Easing.exp);
    if (hasChips)
      Animated.timing(progress, { toValue: 1, duration: FADE, easing, useNativeDriver }).start();
  }, [hasChips, progress]);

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

  if (!hasChips) return null;
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [space.xl, 0] });
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      <Animated.View style={[styles.chips, { opacity: progress, transform: [{ translateX }] }]}>
        {queries.map((query) => (
          <KeywordChip key={query} text={query} onPress={() => open(query)} />
        ))}
      </Animated.View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: space.sm, padding: space.sm },
});

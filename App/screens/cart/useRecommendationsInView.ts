import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ProductRecommendationCartRef } from '@/components/cart/suggestions/ProductRecommendationCart';

/** What the cart's page consists of, from above. */
export type CartEntry = 'lines' | 'codes' | 'recommendations';

const viewabilityConfig = {
  itemVisiblePercentThreshold: 10,
  minimumViewTime: 5,
  waitForInteraction: true,
};

/** Recommendations are loaded once they come into view, and at the end of an empty cart. */
export function useRecommendationsInView(isEmpty: boolean) {
  const recommendations = useRef<ProductRecommendationCartRef>(null);
  const alreadySeen = useRef(false);
  const isEndArmed = useRef(true);
  const armEnd = () => {
    isEndArmed.current = true;
  };
  useEffect(armEnd);
  const reachEnd = () => {
    if (!isEmpty || !isEndArmed.current) return;
    isEndArmed.current = false;
    recommendations.current?.fetchRecommendations();
  };
  // A list keeps the handler that it began with.
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems }: { viewableItems: { item: CartEntry }[] }) => {
        const strip = recommendations.current;
        const isInView = viewableItems.some(({ item }) => item === 'recommendations');
        if (!isInView || !strip || alreadySeen.current || strip.recommendations.length) return;
        alreadySeen.current = true;
        strip.fetchRecommendations();
      },
  );

  // A cart that fits the screen never moves.
  const heights = useRef({ list: 0, content: 0 });
  const measure = (known: Partial<typeof heights.current>) => {
    Object.assign(heights.current, known);
    const { list, content } = heights.current;
    if (isEmpty || !content || content > list || alreadySeen.current) return;
    alreadySeen.current = true;
    recommendations.current?.fetchRecommendations();
  };

  return {
    recommendations,
    /** For the list that they stand in. */
    listProps: {
      onViewableItemsChanged,
      viewabilityConfig,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
        measure({ list: nativeEvent.layout.height }),
      onContentSizeChange: (_: number, content: number) => measure({ content }),
      onEndReachedThreshold: 0.1,
      onEndReached: reachEnd,
      onMomentumScrollBegin: armEnd,
    },
  };
}

import { useEffect, useRef, useState } from 'react';
import type { CartEntry } from '@/components/cart/ItemCart';
import type { ProductRecommendationCartRef } from '@/components/cart/suggestions/ProductRecommendationCart';

const viewabilityConfig = { itemVisiblePercentThreshold: 10, minimumViewTime: 5 };

/**
 * Loads the recommendations below the cart's lines when the shopper scrolls to them, or right away
 * if the cart is empty.
 */
export function useRecommendationsInView(hasNothing: boolean) {
  const recommendations = useRef<ProductRecommendationCartRef>(null);
  const alreadySeen = useRef(false);
  const loadFirst = () => {
    const strip = recommendations.current;
    if (alreadySeen.current || !strip || strip.recommendations.length) return;
    alreadySeen.current = true;
    strip.fetchRecommendations();
  };
  const canRequestAtEnd = useRef(true);
  const allowRequestAtEnd = () => {
    canRequestAtEnd.current = true;
  };
  useEffect(() => {
    allowRequestAtEnd();
    if (hasNothing) loadFirst();
  });
  const handleEndReached = () => {
    if (!hasNothing || !canRequestAtEnd.current) return;
    canRequestAtEnd.current = false;
    recommendations.current?.fetchRecommendations();
  };
  // A list ignores a new handler, so this one never changes.
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems }: { viewableItems: { item: CartEntry }[] }) => {
        const itemsInView = viewableItems.map(({ item }) => item);
        // While the lines are loading, everything is in view.
        if (itemsInView.includes('end') && !itemsInView.includes('nothing')) loadFirst();
      },
  );

  return {
    recommendations,
    /** Props for the list that holds the recommendations. */
    listProps: {
      onViewableItemsChanged,
      viewabilityConfig,
      onEndReachedThreshold: 0.1,
      onEndReached: handleEndReached,
      onMomentumScrollBegin: allowRequestAtEnd,
    },
  };
}

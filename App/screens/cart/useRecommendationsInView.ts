import { useEffect, useRef, useState } from 'react';
import type { CartEntry } from '@/components/cart/ItemCart';
import type { ProductRecommendationCartRef } from '@/components/cart/suggestions/ProductRecommendationCart';

const viewabilityConfig = { itemVisiblePercentThreshold: 10, minimumViewTime: 5 };

/**
 * The recommendations stand below the cart's lines. They are loaded once that place is in view, or
 * at once where the cart is empty.
 */
export function useRecommendationsInView(hasNothing: boolean) {
  const recommendations = useRef<ProductRecommendationCartRef>(null);
  const alreadySeen = useRef(false);
  const look = () => {
    const strip = recommendations.current;
    if (alreadySeen.current || !strip || strip.recommendations.length) return;
    alreadySeen.current = true;
    strip.fetchRecommendations();
  };
  const isEndArmed = useRef(true);
  const armEnd = () => {
    isEndArmed.current = true;
  };
  useEffect(() => {
    armEnd();
    if (hasNothing) look();
  });
  const reachEnd = () => {
    if (!hasNothing || !isEndArmed.current) return;
    isEndArmed.current = false;
    recommendations.current?.fetchRecommendations();
  };
  // A list ignores a new handler, so this one never changes.
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems }: { viewableItems: { item: CartEntry }[] }) => {
        const itemsInView = viewableItems.map(({ item }) => item);
        // While the lines are loading, everything is in view.
        if (itemsInView.includes('end') && !itemsInView.includes('nothing')) look();
      },
  );

  return {
    recommendations,
    /** Props for the list that holds the recommendations. */
    listProps: {
      onViewableItemsChanged,
      viewabilityConfig,
      onEndReachedThreshold: 0.1,
      onEndReached: reachEnd,
      onMomentumScrollBegin: armEnd,
    },
  };
}

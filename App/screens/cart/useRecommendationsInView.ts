import { useEffect, useRef, useState } from 'react';
import type { CartEntry } from '@/components/cart/ItemCart';
import type { ProductRecommendationCartRef } from '@/components/cart/suggestions/ProductRecommendationCart';

const viewabilityConfig = { itemVisiblePercentThreshold: 10, minimumViewTime: 5 };

/**
 * Recommendations, which stand below the list's end, are loaded once that is in view and the shopper
 * has touched the list, and at the end of an empty cart.
 */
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
  const hasTouched = useRef(false);
  const isInView = useRef(false);
  const look = () => {
    const strip = recommendations.current;
    if (!hasTouched.current || !isInView.current || !strip) return;
    if (alreadySeen.current || strip.recommendations.length) return;
    alreadySeen.current = true;
    strip.fetchRecommendations();
  };
  const touch = () => {
    hasTouched.current = true;
    look();
  };
  // In an empty cart there is nothing else to touch, and its end may lie far below.
  useEffect(() => {
    if (isEmpty) touch();
  });
  // A list ignores a new handler, so this one never changes.
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems }: { viewableItems: { item: CartEntry }[] }) => {
        isInView.current = viewableItems.some(({ item }) => item === 'end');
        look();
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
      onTouchStart: touch,
      // A wheel or a key touches nothing.
      onScroll: touch,
    },
  };
}

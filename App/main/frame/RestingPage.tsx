import { useNavigationState, useRoute } from '@react-navigation/native';
import { type ReactNode, startTransition, useEffect, useState } from 'react';
import { createPageMemory, PageRest } from '@/kit/page/pageMemory';

/** So many pages below the one in front, a page rests. */
const FAR = 5;
/** So near it is drawn again: before the shopper can go back to it. */
const NEAR = 2;

const placeAt = (below: number) => {
  if (!below) return 'front';
  if (below <= NEAR) return 'near';
  return below < FAR ? 'between' : 'far';
};

/**
 * Shoppers go from product to product. A page that lies far below keeps its route, and all that its
 * component knows, but what its body holds isn't drawn until the way back leads there.
 * An open dialog keeps its page as it is.
 */
export default function RestingPage({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const place = useNavigationState(({ routes }) =>
    placeAt(routes.length - 1 - routes.findIndex((route) => route.key === key)),
  );
  const [memory] = useState(createPageMemory);
  const [isResting, setIsResting] = useState(false);
  if (isResting && place === 'front') setIsResting(false);
  useEffect(() => {
    if (place === 'between') return;
    startTransition(() => setIsResting(place === 'far' && !memory.isHeld()));
  }, [place, memory]);
  // When the body is drawn again, the effects of all that it holds have run before this one.
  useEffect(() => memory.setBack(isResting), [isResting, memory]);
  return <PageRest value={{ memory, isResting }}>{children}</PageRest>;
}

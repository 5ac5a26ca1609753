import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import { createListeners } from '@/basics/listeners';

/** What a scrolling page and its sections tell each other. */
export const createSectionPage = () => ({
  /** Other sections may be on the screen now. The value is true once the shopper has scrolled. */
  looks: createListeners<boolean>(),
  pulls: createListeners(),
  /** One section more, or less, has nothing to show because its request has failed. */
  missing: createListeners<1 | -1>(),
});

export const SectionPageContext = createContext<ReturnType<typeof createSectionPage> | null>(null);

interface SectionPlace {
  /** The height that the section keeps until it is there. */
  room: number;
  /** The shopper has scrolled to it. */
  isSeen: boolean;
}

export const SectionPlaceContext = createContext<SectionPlace>({ room: 240, isSeen: true });

export const useSectionPlace = () => useContext(SectionPlaceContext);

/** Runs when the shopper pulls the page down to load it anew. */
export function usePagePull(reload: () => void) {
  const page = useContext(SectionPageContext);
  const run = useEffectEvent(reload);
  useEffect(() => page?.pulls.add(() => run()), [page]);
}

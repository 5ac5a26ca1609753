import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import { createListeners } from '@/basics/listeners';

/** What a scrolling page tells its sections. */
export const createSectionPage = () => ({
  /** Other sections may be near the screen now. */
  looks: createListeners(),
  pulls: createListeners(),
});

export const SectionPageContext = createContext<ReturnType<typeof createSectionPage> | null>(null);

/** The height that a section keeps until it is there. */
export const RoomAround = createContext(240);

/** Runs when the shopper pulls the page down to load it anew. */
export function usePagePull(reload: () => void) {
  const page = useContext(SectionPageContext);
  const run = useEffectEvent(reload);
  useEffect(() => page?.pulls.add(() => run()), [page]);
}

import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import { createListeners } from '@/basics/listeners';

/** The events that a scrolling page sends to its sections. */
export const createSectionEvents = () => ({
  /** Sections should check again whether they are near the screen. */
  positionChecks: createListeners(),
  pulls: createListeners(),
});

export const SectionEventsContext = createContext<ReturnType<typeof createSectionEvents> | null>(
  null,
);

/** The height of a section's placeholder. */
export const PlaceholderHeightContext = createContext(240);

/** Runs `refresh` when the shopper pulls the page down. */
export function usePagePull(refresh: () => void) {
  const page = useContext(SectionEventsContext);
  const run = useEffectEvent(refresh);
  useEffect(() => page?.pulls.add(() => run()), [page]);
}

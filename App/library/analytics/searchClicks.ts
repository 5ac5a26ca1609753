import { eventCollector } from '@/platform/eventCollector';
import type { TrackedHit } from '@/types/search';

/** Tells that a shopper opened a hit of the search service. */
export const trackAlgoliaClick = ({ objectID, index, event, __queryID, __position }: TrackedHit) =>
  eventCollector.record('recommendation', 'search_click', {
    objectID,
    index,
    event,
    queryID: __queryID,
    position: __position,
  });

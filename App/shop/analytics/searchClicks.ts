import { installId } from '@/platform/installId';
import type { TrackedHit } from '@/types/search';
import { sendSearchEvent } from '../search/client';

/** Tells the search service that a shopper opened one of its hits. */
export async function trackAlgoliaClick({ objectID, index, event, queryID, position }: TrackedHit) {
  await sendSearchEvent({
    eventType: 'click',
    eventName: event,
    index,
    userToken: await installId('search'),
    queryID,
    objectIDs: [objectID],
    positions: [position],
  });
}

import { monotonicNow } from '@/basics/clock';
import { createListeners } from '@/basics/listeners';
import { appState } from '@/platform/appState';
import { otherTabs } from '@/platform/otherTabs';
import type { ApiResponse, Tag } from '@/types/api';
import { SETTLING_MS } from './lostAnswers';
import { isRefused } from './outcome';

const listeners = createListeners<Tag[]>();

/** Calls the listener with the tags of data that may have changed at the back end. */
export const onInvalidated = listeners.add;

/** By when all services know of the last change of such data. */
const settledAt = new Map<Tag, number>();

/**
 * What is loaded right after the change is loaded once more when all services know of it. The data
 * on the screen isn't refetched: call `invalidateTags` unless the app has updated that itself.
 */
export function noteChange(tags: Tag[]) {
  for (const tag of tags) settledAt.set(tag, monotonicNow() + SETTLING_MS);
}

/** Whether a request that was sent at `askedAt` was answered with all changes of such data. */
export const areSettled = (tags: Tag[] | undefined, askedAt: number): boolean =>
  !tags?.some((tag) => askedAt < (settledAt.get(tag) ?? 0));

/** Changes that end within this time are reported together. */
const GROUPING_MS = 50;

const touchedTags = new Set<Tag>();

function tellTouchedTags() {
  const tags = [...touchedTags];
  touchedTags.clear();
  if (!tags.length) return;
  listeners.notify(tags);
  otherTabs.tellChanges(tags);
}

const tagsFromTabs = new Set<Tag>();

/** Reports the changes of other browser tabs as soon as the shopper looks at this one. */
function tellTabChanges() {
  if (!tagsFromTabs.size || !appState.isActive()) return;
  const tags = [...tagsFromTabs];
  tagsFromTabs.clear();
  noteChange(tags);
  listeners.notify(tags);
}
appState.onChange(tellTabChanges);
otherTabs.onChanges((tags) => {
  for (const tag of tags) tagsFromTabs.add(tag as Tag);
  // The store updates the hearts itself after a change in this tab, but not after one in another.
  if (tags.includes('wishlist')) tagsFromTabs.add('hearts');
  tellTabChanges();
});

/**
 * Refetches the shown data with these tags, which may be out of date though the shopper has changed
 * nothing. The listeners are called a moment later, once for all calls until then.
 */
export function refetchTags(tags: Tag[]) {
  for (const tag of tags) touchedTags.add(tag);
  setTimeout(tellTouchedTags, GROUPING_MS);
}

/**
 * Reports that the shopper may have changed data with these tags, such as on the payment page;
 * `send` does so for its requests.
 */
export function invalidateTags(tags: Tag[]) {
  noteChange(tags);
  refetchTags(tags);
}

/**
 * Invalidates `tags` once a request has ended, even without an answer: it may have changed their
 * data, unless it never began. After a refusal, it refetches the `ifRefused` tags instead.
 */
export async function invalidateAfter<Answer>(
  tags: Tag[],
  request: Promise<ApiResponse<Answer>>,
  ifRefused = tags,
): Promise<ApiResponse<Answer>> {
  let changedTags = tags;
  try {
    const response = await request;
    if (isRefused(response)) refetchTags(ifRefused);
    if (isRefused(response) || response.problem === 'NOT_BEGUN') changedTags = [];
    return response;
  } finally {
    invalidateTags(changedTags);
  }
}

export const haveCommonTag = (shownTags: Tag[] | undefined, tags: Tag[]): boolean =>
  Boolean(shownTags?.some((tag) => tags.includes(tag)));

import { createListeners } from '@/basics/listeners';
import { appState } from '@/platform/appState';
import { otherTabs } from '@/platform/otherTabs';
import type { ApiResponse, Tag } from '@/types/api';
import { isRefused } from './outcome';

const listeners = createListeners<Tag[]>();

/** Hears which tags may have changed at the back end. */
export const onInvalidated = listeners.add;

/** Changes that end within so many milliseconds are reported together. */
const MOMENT = 50;

const touchedTags = new Set<Tag>();

function tell() {
  const tags = [...touchedTags];
  touchedTags.clear();
  if (!tags.length) return;
  listeners.tell(tags);
  otherTabs.tellChanges(tags);
}

const tagsFromTabs = new Set<Tag>();

/** Reports what other tabs have changed once the shopper looks at this one. */
function hearTabs() {
  if (!tagsFromTabs.size || !appState.isActive()) return;
  const tags = [...tagsFromTabs];
  tagsFromTabs.clear();
  listeners.tell(tags);
}
appState.onChange(hearTabs);
otherTabs.onChanges((tags) => {
  for (const tag of tags) tagsFromTabs.add(tag as Tag);
  // The store updates its hearts by itself only after changes in this tab.
  if (tags.includes('wishlist')) tagsFromTabs.add('hearts');
  hearTabs();
});

/**
 * Reports changes, such as those on the payment page; `send` does so itself for its requests.
 * Listeners hear of them a moment later, together with all that is reported until then.
 */
export function invalidateTags(tags: Tag[]) {
  for (const tag of tags) touchedTags.add(tag);
  setTimeout(tell, MOMENT);
}

/**
 * Reports `tags` once a request has ended: even without an answer it may have changed their data,
 * unless it never began. After a refusal, the data of the `ifRefused` tags must be out of date.
 */
export async function invalidateAfter<Answer>(
  tags: Tag[],
  request: Promise<ApiResponse<Answer>>,
  ifRefused = tags,
): Promise<ApiResponse<Answer>> {
  let outdatedTags = tags;
  try {
    const response = await request;
    if (isRefused(response)) outdatedTags = ifRefused;
    if (response.problem === 'NOT_BEGUN') outdatedTags = [];
    return response;
  } finally {
    invalidateTags(outdatedTags);
  }
}

export const haveCommonTag = (shownTags: Tag[] | undefined, tags: Tag[]): boolean =>
  Boolean(shownTags?.some((tag) => tags.includes(tag)));

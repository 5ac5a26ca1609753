import { createListeners } from '@/basics/listeners';
import { appState } from '@/platform/appState';
import { otherTabs } from '@/platform/otherTabs';
import type { ApiResponse, Subject } from '@/types/api';
import { isRefused } from './outcome';

const listeners = createListeners<Subject[]>();

/** Hears which subjects may have changed at the back end. */
export const onChange = listeners.add;

/** Changes that end at about the same time are told together, in milliseconds. */
const MOMENT = 50;

const touched = new Set<Subject>();

function tell() {
  const subjects = [...touched];
  touched.clear();
  if (!subjects.length) return;
  listeners.tell(subjects);
  otherTabs.tellChanges(subjects);
}

const touchedElsewhere = new Set<Subject>();

/** What other tabs have changed is told once this one is looked at. */
function hearTabs() {
  if (!touchedElsewhere.size || !appState.isActive()) return;
  const subjects = [...touchedElsewhere];
  touchedElsewhere.clear();
  listeners.tell(subjects);
}
appState.onChange(hearTabs);
otherTabs.onChanges((subjects) => {
  for (const subject of subjects) touchedElsewhere.add(subject as Subject);
  // Each tab follows only its own hearts by itself.
  if (subjects.includes('wishlist')) touchedElsewhere.add('hearts');
  hearTabs();
});

/**
 * Reports changes besides those of a request that was just answered, such as those on another
 * service's page. They are told in a moment, once for all that is reported until then.
 */
export function haveChanged(subjects: Subject[]) {
  for (const subject of subjects) touched.add(subject);
  setTimeout(tell, MOMENT);
}

/**
 * Follows a request that changes something to its end. What has no answer may have changed it, too,
 * unless it never began; a refusal tells that what it names `ifRefused` isn't so any more.
 */
export async function followChange<Answer>(
  subjects: Subject[],
  asked: Promise<ApiResponse<Answer>>,
  ifRefused = subjects,
): Promise<ApiResponse<Answer>> {
  let outdated = subjects;
  try {
    const response = await asked;
    if (isRefused(response)) outdated = ifRefused;
    if (response.problem === 'NOT_BEGUN') outdated = [];
    return response;
  } finally {
    haveChanged(outdated);
  }
}

export const concerns = (shown: Subject[] | undefined, subjects: Subject[]): boolean =>
  Boolean(shown?.some((subject) => subjects.includes(subject)));

import { createListeners } from '@/basics/listeners';
import type { ApiResponse, Subject } from '@/types/api';
import { isRefused } from './outcome';

const listeners = createListeners<Subject[]>();

/** Hears which subjects may have changed at the back end. */
export const onChange = listeners.add;

/** Reports changes that no request of the app has made, such as those on another service's page. */
export const haveChanged = (subjects: Subject[]) => listeners.tell(subjects);

const touched = new Set<Subject>();
/** How many changes of each subject still wait for their answer. */
const underWay = new Map<Subject, number>();

const count = (subjects: Subject[], by: 1 | -1) => {
  for (const subject of subjects) underWay.set(subject, (underWay.get(subject) ?? 0) + by);
};

function tell() {
  const subjects = [...touched].filter((subject) => !underWay.get(subject));
  for (const subject of subjects) touched.delete(subject);
  if (subjects.length) listeners.tell(subjects);
}

/**
 * Follows a request that changes something to its end. A refusal has changed nothing; what has no
 * answer may have. Of several changes of a subject in a row only the last one is told.
 */
export async function followChange<Answer>(
  subjects: Subject[],
  asked: Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer>> {
  count(subjects, 1);
  let mayBeMade = true;
  try {
    const response = await asked;
    mayBeMade = !isRefused(response);
    return response;
  } finally {
    count(subjects, -1);
    if (mayBeMade) for (const subject of subjects) touched.add(subject);
    // By then the next change of a queue has begun.
    setTimeout(tell);
  }
}

export const concerns = (shown: Subject[] | undefined, subjects: Subject[]): boolean =>
  Boolean(shown?.some((subject) => subjects.includes(subject)));

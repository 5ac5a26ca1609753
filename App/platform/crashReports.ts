import { createListeners } from '@/basics/listeners';
import { anything, byKey } from '@/types/readers';
import { eventCollector } from './eventCollector';
import { randomText } from './installId';
import { keptValue } from './keep';
import { watchUncaughtErrors } from './uncaughtErrors';

interface Breadcrumb {
  type: string;
  category: string;
  data: Record<string, string>;
}

export interface Crash {
  /** The report that the shopper's feedback belongs to. */
  event_id: string;
}

const MAX_BREADCRUMBS = 50;
/** The report of an error that has ended the app. */
const lastCrash = keptValue('@last_crash', () => byKey(anything));

const breadcrumbs: Breadcrumb[] = [];
const listeners = createListeners<Crash>();

function report(error: unknown) {
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
  const crash = { event_id: randomText(), name, message, stack, breadcrumbs: [...breadcrumbs] };
  eventCollector.record('crash', 'error', crash);
  return crash;
}

/** Errors and what led to them. */
export const crashReports = {
  addBreadcrumb(breadcrumb: Breadcrumb) {
    breadcrumbs.push(breadcrumb);
    if (breadcrumbs.length > MAX_BREADCRUMBS) breadcrumbs.shift();
  },
  /** The navigation service reports each change itself, so there is nothing to follow here. */
  registerNavigationContainer(_container: unknown) {},
  breadcrumbs: (): readonly Breadcrumb[] => breadcrumbs,

  /** Reports an error after which the app goes on. */
  report,

  /** Reports an error after which the app can't show its screens. */
  crashed(error: unknown) {
    listeners.notify(report(error));
  },

  /** Reports each crash; one that ended the app is reported at the next start. */
  onCrash(listener: (crash: Crash) => void) {
    lastCrash.read().then(async (crash) => {
      if (!crash || !(await lastCrash.forget())) return;
      eventCollector.record('crash', 'error', crash);
      listener({ event_id: String(crash.event_id) });
    });
    return listeners.add(listener);
  },

  /** The system waits for `beforeEnd` when an error ends the app. */
  start: (beforeEnd: () => Promise<void>) =>
    watchUncaughtErrors(async (error, endsTheApp) => {
      const crash = report(error);
      if (!endsTheApp) return;
      await lastCrash.write(crash);
      await beforeEnd();
    }),
};

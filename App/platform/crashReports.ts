import { createListeners } from '@/basics/listeners';
import { eventCollector } from './eventCollector';
import { randomText } from './installId';
import { keptText } from './keep';
import { watchUncaughtErrors } from './uncaughtErrors';

export interface Breadcrumb {
  type: string;
  category: string;
  data: Record<string, string>;
}

export interface Crash {
  /** The report that the shopper's feedback belongs to. */
  event_id: string;
}

const KEPT = 50;
const lastCrash = keptText('@last_crash');

const breadcrumbs: Breadcrumb[] = [];
const listeners = createListeners<Crash>();

function report(error: unknown): Crash {
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
  const event_id = randomText();
  const data = { event_id, name, message, stack, breadcrumbs: [...breadcrumbs] };
  eventCollector.record('crash', 'error', data);
  return { event_id };
}

/** Errors and what led to them. */
export const crashReports = {
  addBreadcrumb(breadcrumb: Breadcrumb) {
    breadcrumbs.push(breadcrumb);
    if (breadcrumbs.length > KEPT) breadcrumbs.shift();
  },
  /** The navigation service reports each change itself, so there is nothing to follow here. */
  registerNavigationContainer(_container: unknown) {},
  breadcrumbs: (): readonly Breadcrumb[] => breadcrumbs,

  /** An error that the app lives with. */
  report,

  /** An error that took the screens away. */
  crashed(error: unknown) {
    listeners.tell(report(error));
  },

  /** Tells of crashes; one that ended the app is told at its next start. */
  onCrash(listener: (crash: Crash) => void) {
    lastCrash.read().then(async (event_id) => {
      if (event_id && (await lastCrash.forget())) listener({ event_id });
    });
    return listeners.add(listener);
  },

  /** The system waits for `beforeEnd` when an error ends the app. */
  start: (beforeEnd: () => Promise<void>) =>
    watchUncaughtErrors(async (error, endsTheApp) => {
      const { event_id } = report(error);
      if (!endsTheApp) return;
      await lastCrash.write(event_id);
      await eventCollector.putAway();
      await beforeEnd();
    }),
};

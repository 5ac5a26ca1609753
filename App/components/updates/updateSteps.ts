import type { UpdateService, UpdateStatus } from '@/platform/deviceServices';

/** The app shows the first message whose share of the download is exceeded. */
const messages: [above: number, message: string][] = [
  [0.9, 'Wrapping up the best furniture offers'],
  [0.7, 'Finishing more decorating room ideas'],
  [0.6, "Still updating, please don't be upset"],
  [0.5, 'Loading up awaited furniture promo'],
  [0.3, 'Uploading your dream home inspiration'],
];

export const messageAt = (progress: number) =>
  messages.find(([above]) => progress > above)?.[1] ?? 'Preparing your favorite voucher deals';

/** Whether a step shows or hides the progress; any other leaves it as it is. */
const shownAfter: Partial<Record<UpdateStatus, boolean>> = {
  upToDate: false,
  downloading: true,
  installing: false,
};

/** An update that reports nothing for so long, in milliseconds, has failed. */
const TIMEOUT_MS = 30_000;

interface Screen {
  show: (isShown: boolean) => void;
  progress: (share: number) => void;
  failed: () => void;
}

/**
 * Runs an update. Its screen always closes in the end. From then on the shopper uses the app, so it
 * isn't restarted any more.
 */
export function runUpdate({ sync }: Pick<UpdateService, 'sync'>, screen: Screen) {
  const controller = new AbortController();
  const { signal } = controller;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const end = (hasFailed: boolean) => {
    if (signal.aborted) return;
    controller.abort();
    clearTimeout(timer);
    screen.show(false);
    if (hasFailed) screen.failed();
  };
  const restartTimeout = () => {
    clearTimeout(timer);
    if (!signal.aborted) timer = setTimeout(() => end(true), TIMEOUT_MS);
  };

  restartTimeout();
  sync({
    signal,
    onStatus(status) {
      restartTimeout();
      const isShown = shownAfter[status];
      if (status === 'error') end(true);
      else if (isShown !== undefined && !signal.aborted) screen.show(isShown);
    },
    onProgress(share) {
      restartTimeout();
      if (!signal.aborted) screen.progress(share);
    },
  }).then(() => end(false));
}

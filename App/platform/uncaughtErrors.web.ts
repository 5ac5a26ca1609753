type Report = (error: unknown, endsTheApp: boolean) => Promise<void>;

/** In a browser the app goes on after an uncaught error. */
export function watchUncaughtErrors(report: Report) {
  globalThis.addEventListener?.('error', ({ error, message }) => {
    report(error ?? message, false);
  });
  globalThis.addEventListener?.('unhandledrejection', ({ reason }) => {
    report(reason, false);
  });
}

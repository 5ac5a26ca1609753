type Report = (error: unknown, endsTheApp: boolean) => Promise<void>;

/** Reports uncaught errors. If one ends the app, the system waits for the report. */
export function watchUncaughtErrors(report: Report) {
  const systemHandler = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    report(error, Boolean(isFatal) && !__DEV__)
      .catch(() => {})
      .finally(() => systemHandler(error, isFatal));
  });
}

type Report = (error: unknown, endsTheApp: boolean) => Promise<void>;

/** The report is written before the system ends the app. */
export function watchUncaughtErrors(report: Report) {
  const systemHandler = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    report(error, Boolean(isFatal) && !__DEV__)
      .catch(() => {})
      .finally(() => systemHandler(error, isFatal));
  });
}

/** Resolves when `end` does, or after `patience` milliseconds if that is earlier. */
export const waitWithLimit = (end: Promise<unknown>, patience: number) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, patience);
    end.then(() => {
      clearTimeout(timer);
      resolve();
    });
  });

/**
 * Runs jobs one after the other. A failed job doesn't stop the next one; a slow one delays it by
 * `patience` milliseconds at most.
 */
export function createQueue(patience?: number) {
  let lastEnd: Promise<unknown> = Promise.resolve();
  return <Result>(job: () => Promise<Result>): Promise<Result> => {
    const result = lastEnd.then(job);
    const end = result.catch(() => {});
    lastEnd = patience ? lastEnd.then(() => waitWithLimit(end, patience)) : end;
    return result;
  };
}

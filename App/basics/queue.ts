/** Waits for the end of a work, but no longer than so many milliseconds. */
export const waitFor = (end: Promise<unknown>, patience: number) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, patience);
    end.then(() => {
      clearTimeout(timer);
      resolve();
    });
  });

/** Runs works one by one: a failed one holds up none, a slow one for `patience` at most. */
export function createQueue(patience?: number) {
  let lastEnd: Promise<unknown> = Promise.resolve();
  return <Result>(work: () => Promise<Result>): Promise<Result> => {
    const result = lastEnd.then(work);
    const end = result.catch(() => {});
    lastEnd = patience ? lastEnd.then(() => waitFor(end, patience)) : end;
    return result;
  };
}

const { setTimeout: later } = globalThis;

/** In this file the app's pauses of seconds pass twenty times faster; what tests wait for doesn't. */
export function hurry() {
  const faster = <Values extends unknown[]>(
    run: (...values: Values) => void,
    ms = 0,
    ...values: Values
  ) => later(run, ms > 1000 ? ms / 20 : ms, ...values);
  beforeAll(() => {
    globalThis.setTimeout = Object.assign(faster, later);
  });
  afterAll(() => {
    globalThis.setTimeout = later;
  });
}

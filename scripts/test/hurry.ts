const { setTimeout: later } = globalThis;

/** In this file the app's pauses of seconds pass twenty times faster; what tests wait for doesn't. */
export function hurry() {
  const faster = (run: () => void, ms = 0) => later(run, ms > 1000 ? ms / 20 : ms);
  beforeAll(() => {
    globalThis.setTimeout = Object.assign(faster, later);
  });
  afterAll(() => {
    globalThis.setTimeout = later;
  });
}

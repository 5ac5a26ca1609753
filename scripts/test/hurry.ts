const { setTimeout: realSetTimeout } = globalThis;
const { now } = Date;
const SPEED = 20;

/**
 * In the test file that calls this, the app's clock and its pauses of more than a second run twenty
 * times as fast. The time limits of the tests stay the same.
 */
export function hurry() {
  const faster = <Values extends unknown[]>(
    run: (...values: Values) => void,
    ms = 0,
    ...values: Values
  ) => realSetTimeout(run, ms > 1000 ? ms / SPEED : ms, ...values);
  const begin = now();
  beforeAll(() => {
    globalThis.setTimeout = Object.assign(faster, realSetTimeout);
    Date.now = () => begin + (now() - begin) * SPEED;
  });
  afterAll(() => {
    globalThis.setTimeout = realSetTimeout;
    Date.now = now;
  });
}

import type { UnknownAction } from 'redux';
import type { Task } from 'redux-saga';
import { retryNow } from '@/http/nextTry';
import { rootSaga } from '@/sagas/rootSaga';
import { createAppStore } from '@/store/createAppStore';
import { type RootState, storeReducer } from '@/store/records';
import { connect } from '../../backend/connect';

const TIMEOUT_MS = 10_000;
const { setTimeout: later } = globalThis;

let running: Task | undefined;
let newest: ReturnType<typeof connect> | undefined;

/** If the app never requests a rule's path, its test would pass without testing anything. */
afterEach(async () => expect((await newest?.unmet()) ?? []).toEqual([]));

/** What still waits for its next try would keep the run open. */
afterAll(() => {
  running?.cancel();
  retryNow();
});

/** The app's store on a sample back end of its own; the store before it does nothing more. */
export function createTestStore(clock?: () => Date) {
  running?.cancel();
  const backend = connect(clock);
  newest = backend;
  let last = '';
  const { store, sagasManager } = createAppStore((state, action) => {
    last = action.type;
    return storeReducer(state, action);
  }, rootSaga);
  running = sagasManager;

  /** Resolves as soon as the state holds what is looked for; gives up after ten seconds. */
  const until = <Value>(found: (state: RootState) => Value | false | null | undefined) =>
    new Promise<Value>((resolve, reject) => {
      const look = () => {
        const value = found(store.getState());
        if (!value) return;
        end();
        resolve(value);
      };
      const timer = later(() => {
        end();
        reject(new Error(`The state never came to hold ${found}. The last action was ${last}.`));
      }, TIMEOUT_MS);
      const leave = store.subscribe(look);
      const end = () => {
        clearTimeout(timer);
        leave();
      };
      look();
    });

  /** Dispatches a request and waits for the state that its answer leads to. */
  const ask = <Value>(
    request: UnknownAction,
    found: (state: RootState) => Value | false | null | undefined,
  ) => {
    store.dispatch(request);
    return until(found);
  };

  return { backend, store, ask, until };
}

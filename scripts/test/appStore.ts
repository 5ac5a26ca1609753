import type { UnknownAction } from 'redux';
import type { Task } from 'redux-saga';
import { retryNow } from '@/http/nextTry';
import { rootSaga } from '@/sagas/rootSaga';
import { createAppStore } from '@/store/createAppStore';
import { type RootState, storeReducer } from '@/store/records';
import { connect } from '../../backend/connect';

const TIMEOUT_MS = 10_000;
const { setTimeout: realSetTimeout } = globalThis;

let running: Task | undefined;
let newest: ReturnType<typeof connect> | undefined;

/** If the app never requests a rule's path, its test would pass without testing anything. */
afterEach(async () => expect((await newest?.unmet()) ?? []).toEqual([]));

/** A request that waits for a retry would keep Jest from ending. */
afterAll(() => {
  running?.cancel();
  retryNow();
});

/** The app's store, with its own sample back end. Stops the sagas of the store before it. */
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

  /** Resolves to what `found` returns, as soon as that is truthy. Rejects after ten seconds. */
  const until = <Value>(found: (state: RootState) => Value | false | null | undefined) =>
    new Promise<Value>((resolve, reject) => {
      const check = () => {
        const value = found(store.getState());
        if (!value) return;
        end();
        resolve(value);
      };
      const timer = realSetTimeout(() => {
        end();
        reject(new Error(`The state never came to hold ${found}. The last action was ${last}.`));
      }, TIMEOUT_MS);
      const unsubscribe = store.subscribe(check);
      const end = () => {
        clearTimeout(timer);
        unsubscribe();
      };
      check();
    });

  /** Dispatches an action and waits for the state that `found` looks for. */
  const ask = <Value>(
    request: UnknownAction,
    found: (state: RootState) => Value | false | null | undefined,
  ) => {
    store.dispatch(request);
    return until(found);
  };

  return { backend, store, ask, until };
}

import type { UnknownAction } from 'redux';
import { rootSaga } from '@/sagas/rootSaga';
import { createAppStore } from '@/store/createAppStore';
import { combined, type RootState } from '@/store/records';
import { connect } from '../../backend/connect';

/** The app's store on a sample back end of its own. */
export function createTestStore(clock?: () => Date) {
  const backend = connect(clock);
  const { store } = createAppStore(combined, rootSaga);

  /** Resolves as soon as the state holds what is looked for. */
  const until = <Value>(found: (state: RootState) => Value | false | null | undefined) =>
    new Promise<Value>((resolve) => {
      const look = () => {
        const value = found(store.getState());
        if (!value) return;
        leave();
        resolve(value);
      };
      const leave = store.subscribe(look);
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

import { applyMiddleware, legacy_createStore, type Store } from 'redux';
import createSagaMiddleware, { type Saga } from 'redux-saga';
import { composeEnhancers } from './devTools';
import { PersistConfig } from './kept';
import type { combined, RootState } from './records';
import { updateReducers } from './restore';

/** The store with its saga running. Nothing waits for the restore: code that has to awaits `restored`. */
export function createAppStore(
  rootReducer: typeof combined,
  rootSaga: Saga<[store: Store<RootState>]>,
) {
  const sagaMiddleware = createSagaMiddleware();
  const store = legacy_createStore(rootReducer, composeEnhancers(applyMiddleware(sagaMiddleware)));
  if (PersistConfig.active) updateReducers(store);
  const sagasManager = sagaMiddleware.run(rootSaga, store);
  return { store, sagasManager, sagaMiddleware };
}

import { applyMiddleware, legacy_createStore, type Store } from 'redux';
import createSagaMiddleware, { type Saga } from 'redux-saga';
import { composeEnhancers } from './devTools';
import { PersistConfig } from './kept';
import type { RootState, storeReducer } from './records';
import { updateReducers } from './restore';

/** The store with its saga running. Code that needs the kept records awaits `restored`. */
export function createAppStore(
  rootReducer: typeof storeReducer,
  rootSaga: Saga<[store: Store<RootState>]>,
) {
  const sagaMiddleware = createSagaMiddleware();
  const store = legacy_createStore(rootReducer, composeEnhancers(applyMiddleware(sagaMiddleware)));
  if (PersistConfig.active) updateReducers(store);
  const sagasManager = sagaMiddleware.run(rootSaga, store);
  return { store, sagasManager, sagaMiddleware };
}

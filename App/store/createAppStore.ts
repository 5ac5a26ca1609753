import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import PersistConfig from '@/config/PersistConfig';
import type { rootSaga } from '@/sagas/rootSaga';
import { composeEnhancers } from './devTools';
import type { combined } from './records';
import { updateReducers } from './restore';

/** The store with its sagas running. Nothing waits for the restore: code that has to awaits `restored`. */
export function createAppStore(rootReducer: typeof combined, saga: typeof rootSaga) {
  const sagaMiddleware = createSagaMiddleware();
  const store = legacy_createStore(rootReducer, composeEnhancers(applyMiddleware(sagaMiddleware)));
  if (PersistConfig.active) updateReducers(store);
  const sagasManager = sagaMiddleware.run(saga, store.getState);
  return { store, sagasManager, sagaMiddleware };
}

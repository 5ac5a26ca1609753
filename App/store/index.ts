import { persistReducer } from 'redux-persist';
import PersistConfig from '@/config/PersistConfig';
import { rootSaga } from '@/sagas/rootSaga';
import { createAppStore } from './createAppStore';
import { combined, type RootState } from './records';
import { reducedStateHydrate } from './reducedStateHydrate';

const rootReducer = PersistConfig.active
  ? persistReducer<RootState>(
      { ...PersistConfig.storeConfig, stateReconciler: reducedStateHydrate },
      combined,
    )
  : combined;

/** The app's one store. */
export const { store } = createAppStore(rootReducer as typeof combined, rootSaga);

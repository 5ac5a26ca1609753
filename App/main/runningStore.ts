import { persistReducer } from 'redux-persist';
import { rootSaga } from '@/sagas/rootSaga';
import { createAppStore } from '@/store/createAppStore';
import PersistConfig from '@/store/PersistConfig';
import { combined, type RootState } from '@/store/records';
import { reducedStateHydrate } from '@/store/reducedStateHydrate';

const rootReducer = PersistConfig.active
  ? persistReducer<RootState>(
      { ...PersistConfig.storeConfig, stateReconciler: reducedStateHydrate },
      combined,
    )
  : combined;

/** The app's one store. */
export const { store } = createAppStore(rootReducer as typeof combined, rootSaga);

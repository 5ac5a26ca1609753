import { rootSaga } from '@/sagas/rootSaga';
import { createAppStore } from '@/store/createAppStore';
import { storeReducer } from '@/store/records';

/** The app's one store. */
export const { store, sagasManager } = createAppStore(storeReducer, rootSaga);

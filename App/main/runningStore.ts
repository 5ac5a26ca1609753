import { rootSaga } from '@/sagas/rootSaga';
import { createAppStore } from '@/store/createAppStore';
import { combined } from '@/store/records';

/** The app's one store. */
export const { store, sagasManager } = createAppStore(combined, rootSaga);

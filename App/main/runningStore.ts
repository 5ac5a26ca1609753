import { rootSaga } from '@/sagas/rootSaga';
import { createAppStore } from '@/store/createAppStore';
import { combined } from '@/store/records';
import { restorable } from '@/store/restore';

/** The app's one store. */
export const { store, sagasManager } = createAppStore(restorable(combined), rootSaga);

import { storage } from '@/platform/storage';

/** What of the store outlives the app, and the version of its shape. */
const PersistConfig = {
  active: true,
  /** Raise it when a persisted record changes its shape: what is stored in another one is deleted. */
  reducerVersion: '1.3',
  storeConfig: {
    key: 'mondavio',
    storage,
    /** No limit: on a slow phone, empty records would be written over the kept ones. */
    timeout: 0,
    whitelist: [
      'auth',
      'storeNewRetail',
      'user',
      'category',
      'home',
      'inspiration',
      'cart',
      'prevSearch',
      'flag',
      'orderOfflineNonMember',
    ],
  },
};

export default PersistConfig;

import { storage } from '@/platform/storage';

/** Which records of the store are kept on the phone, and the version of their shape. */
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

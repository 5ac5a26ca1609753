/** Whether and where the store's records are kept on the phone; `kept.ts` says what of them. */
const PersistConfig = {
  active: true,
  /** Raise it when what is stored can't be read any more: it is deleted, and everybody signed out. */
  reducerVersion: '1.3',
  key: 'persist:mondavio',
};

export default PersistConfig;

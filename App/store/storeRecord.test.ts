import { noFields, storeRecord } from './storeRecord';

const initialState = {
  fetching: false,
  items: [] as string[],
  note: undefined as string | undefined,
};

const { creators, types, reducer, INITIAL_STATE } = storeRecord(
  initialState,
  (define) => ({
    wishAddRequest: define((item: string, note?: string) => ({ item, note }), { fetching: true }),
    wishAddSuccess: define(
      (item: string) => ({ item }),
      ({ items }, { item }) => ({ fetching: false, items: [...items, item] }),
    ),
    wishURLCopied: define(noFields),
    WishInit: define(noFields, initialState),
  }),
  { customerBound: true },
);

test('actions are named after their creators and carry only what was given', () => {
  expect(types).toEqual({
    WISH_ADD_REQUEST: 'WISH_ADD_REQUEST',
    WISH_ADD_SUCCESS: 'WISH_ADD_SUCCESS',
    WISH_U_R_L_COPIED: 'WISH_U_R_L_COPIED',
    WISH_INIT: 'WISH_INIT',
  });
  expect(creators.wishAddRequest('sofa')).toStrictEqual({ type: 'WISH_ADD_REQUEST', item: 'sofa' });
  expect(creators.wishAddSuccess.type).toBe('WISH_ADD_SUCCESS');
});

const usedRecord = { fetching: false, items: ['sofa'], note: undefined };

test.each([
  [
    'merges what it changes',
    usedRecord,
    creators.wishAddRequest('bed'),
    { ...usedRecord, fetching: true },
  ],
  [
    'sees the record',
    usedRecord,
    creators.wishAddSuccess('bed'),
    { ...usedRecord, items: ['sofa', 'bed'] },
  ],
  ['empties the record at sign-out', usedRecord, { type: 'AUTH_LOGOUT_SUCCESS' }, INITIAL_STATE],
  [
    'empties it when signing out failed',
    usedRecord,
    { type: 'AUTH_LOGOUT_FAILURE' },
    INITIAL_STATE,
  ],
])('an action %s', (_, record, action, expected) => {
  expect(reducer(record, action)).toEqual(expected);
});

test.each([
  ['an action of another record', usedRecord, { type: 'CART_INIT' }],
  ['an action without a change', usedRecord, creators.wishURLCopied()],
  ['a change to the same values', INITIAL_STATE, creators.WishInit()],
])('%s keeps the very record, so that nothing renders', (_, record, action) => {
  expect(reducer(record, action)).toBe(record);
});

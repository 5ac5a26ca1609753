interface Slice<Store> {
  INITIAL_STATE: Store;
  reducer: (record: Store | undefined, action: { type: string }) => Store;
}

/** A row for `test.each`: what an action changes in a record. Every other field stays as it was. */
export const row = <Store extends object>(
  title: string,
  { INITIAL_STATE, reducer }: Slice<Store>,
  before: Partial<Store>,
  action: { type: string },
  change: Partial<Store>,
): [string, () => void] => {
  const record = { ...INITIAL_STATE, ...before };
  return [title, () => expect(reducer(record, action)).toEqual({ ...record, ...change })];
};

import { noFields, storeRecord, withData } from './storeRecord';

const KEPT = 50;

/** The shopper's last keywords, exactly as typed, the newest first. */
const prevSearch = storeRecord({ data: [] as string[] }, (define) => ({
  prevSearchAdd: define(withData<string>, (record, { data }) => ({
    data: [...new Set([data, ...record.data])].slice(0, KEPT),
  })),
  prevSearchRemove: define(withData<string>, (record, { data }) => ({
    data: record.data.filter((keyword) => keyword !== data),
  })),
  prevSearchReset: define(noFields, { data: [] }),
}));

export const { INITIAL_STATE, reducer, types: PrevSearchTypes } = prevSearch;
export default prevSearch.creators;

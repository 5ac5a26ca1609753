import type { PointHistoryPage, PointHistoryRow } from '@/types/membership';
import { type Callback, noFields, storeRecord, withData, withErr } from '../storeRecord';

const pagingOf = ({ count, is_last_page, current_page }: Omit<PointHistoryPage, 'rows'>) => ({
  fetching: false,
  err: null,
  pointHistoryCount: count,
  isLastPage: is_last_page,
  currentPage: current_page,
});

/** The app's own page of points requests the history itself, without this record. */
const pointHistory = storeRecord(
  {
    /** The first page; the screen keeps the further pages. */
    pointHistoryList: null as PointHistoryRow[] | null,
    pointHistoryCount: null as number | null,
    isLastPage: false,
    currentPage: null as number | null,
    fetching: false,
    success: false,
    err: null as string | null,
  },
  (define) => ({
    pointHistoryListRequest: define(
      (page: number, callback?: Callback<PointHistoryPage>) => ({ page, callback }),
      { fetching: true, success: false, err: null },
    ),
    pointHistoryListSuccess: define(withData<PointHistoryPage>, (_, { data }) => ({
      ...pagingOf(data),
      success: true,
      pointHistoryList: data.rows,
    })),
    pointHistoryPaginationListSuccess: define(
      withData<Omit<PointHistoryPage, 'rows'>>,
      (_, { data }) => pagingOf(data),
    ),
    pointHistoryListFailure: define(withErr, (_, { err }) => ({
      fetching: false,
      success: false,
      err,
      isLastPage: false,
      currentPage: null,
    })),
    pointHistoryInit: define(noFields, {
      fetching: false,
      success: false,
      pointHistoryList: null,
      pointHistoryCount: null,
      err: null,
    }),
    pointHistoryInitHideDiv: define(noFields, { fetching: false, success: false, err: null }),
    pointHistoryServer: define((pointId?: unknown, email?: string) => ({ pointId, email })),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: PointHistoryTypes } = pointHistory;
export default pointHistory.creators;

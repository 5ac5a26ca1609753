import DigitalStampActions from '@/store/digistamp';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/**
 * The stamp programme, and how many stamps the customer has, as far as the store has them: the page
 * has to request them.
 */
export function useStamps() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const record = useAppSelector(({ digistamp }) => digistamp);
  return {
    isSignedIn,
    program: {
      data: record.detail,
      error: record.errDetail,
      fetching: record.fetching,
      onRetry: () => dispatch(DigitalStampActions.detailRequest()),
    },
    balance: {
      data: record.stamp,
      error: record.errStamp,
      fetching: record.fetchingStamp,
      onRetry: () => dispatch(DigitalStampActions.totalStampRequest()),
    },
  };
}

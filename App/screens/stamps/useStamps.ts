import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import DigitalStampActions from '@/store/digistamp';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** The stamp programme; the balance is fresh whenever its page comes to the front. */
export function useStamps() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const record = useAppSelector(({ digistamp }) => digistamp);

  useEffect(() => {
    if (isFocused && isSignedIn) dispatch(DigitalStampActions.totalStampRequest());
  }, [isFocused, isSignedIn, dispatch]);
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

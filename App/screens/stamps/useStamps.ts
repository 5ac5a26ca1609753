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
  const loadProgram = () => dispatch(DigitalStampActions.detailRequest());
  const loadBalance = () => dispatch(DigitalStampActions.totalStampRequest());

  useEffect(() => {
    if (isFocused && isSignedIn) dispatch(DigitalStampActions.totalStampRequest());
  }, [isFocused, isSignedIn, dispatch]);
  return { ...record, isSignedIn, loadProgram, loadBalance };
}

import { useEffect } from 'react';
import { useAppDispatch } from '@/store/hooks';
import OtpActions from '@/store/otp';

/**
 * Clears the errors and results of requests when the screen closes, so that the next one doesn't
 * show them. The running flow goes on.
 */
export function useOtpStatusReset() {
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      dispatch(OtpActions.otpResetStatus());
    },
    [dispatch],
  );
}

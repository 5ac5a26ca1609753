import { useEffect } from 'react';
import { useAppDispatch } from '@/store/hooks';
import OtpActions from '@/store/otp';

/** Leaves the next screen that asks for a code no error of this one. The running flow goes on. */
export function useStatusReset() {
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      dispatch(OtpActions.otpResetStatus());
    },
    [dispatch],
  );
}

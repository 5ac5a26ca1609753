import { type ReactNode, useEffect } from 'react';
import FormLoading from '@/kit/loading/FormLoading';
import Answer from '@/kit/page/Answer';
import { useAppDispatch, useAppSelector, useRefetchOnAppReturn } from '@/store/hooks';
import UserActions from '@/store/user';
import type { UserProfile } from '@/types/customer';
import CustomerOnly from './CustomerOnly';

interface Props {
  /** Tells a guest why to sign in. */
  reason: string;
  children: (user: UserProfile) => ReactNode;
}

/**
 * Shows its content once the customer's profile has loaded, which takes a moment after the sign-in.
 */
export default function ProfileOnly({ reason, children }: Props) {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const { user, err, fetching } = useAppSelector((state) => state.user);
  useRefetchOnAppReturn(UserActions.userRequest);
  const isMissing = isSignedIn && !user;
  useEffect(() => {
    if (isMissing) dispatch(UserActions.userRequest());
  }, [isMissing, dispatch]);
  return (
    <CustomerOnly text={reason}>
      <Answer
        data={user}
        error={err}
        fetching={fetching}
        onRetry={() => dispatch(UserActions.userRequest())}
        loading={<FormLoading />}
      >
        {children}
      </Answer>
    </CustomerOnly>
  );
}

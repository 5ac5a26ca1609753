import { type ReactNode, useEffect } from 'react';
import Answer from '@/components/kit/page/Answer';
import Page from '@/components/kit/page/Page';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';
import ProfileForm from './ProfileForm';

/** The form of the signed-in customer, once the profile is there. */
export default function OwnProfile({ header }: { header?: ReactNode }) {
  const dispatch = useAppDispatch();
  const { user, err, fetching } = useAppSelector((state) => state.user);
  const isMissing = !user;
  useEffect(() => {
    if (isMissing) dispatch(UserActions.userRequest());
  }, [isMissing, dispatch]);

  if (user) return <ProfileForm key={user.customer_id} user={user} header={header} />;
  return (
    <Page header={header}>
      <Answer
        data={user}
        error={err}
        fetching={fetching}
        onRetry={() => dispatch(UserActions.userRequest())}
      >
        {() => null}
      </Answer>
    </Page>
  );
}

import type { ReactNode } from 'react';
import ProfileOnly from '@/components/account/ProfileOnly';
import Page from '@/kit/page/Page';
import { useAppSelector, useRefetchOnAppReturn } from '@/store/hooks';
import UserActions from '@/store/user';
import { space } from '@/theme';
import ProfileForm from './ProfileForm';

/** The form of the signed-in customer, once the profile is there. */
export default function OwnProfile({ header }: { header?: ReactNode }) {
  const user = useAppSelector((state) => state.user.user);
  useRefetchOnAppReturn(UserActions.userRequest);
  if (user) return <ProfileForm key={user.customer_id} user={user} header={header} />;
  return (
    <Page header={header} style={{ padding: space.lg }}>
      <ProfileOnly reason="Masuk untuk melihat profil Anda.">{() => null}</ProfileOnly>
    </Page>
  );
}

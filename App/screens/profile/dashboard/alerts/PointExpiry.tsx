import { StyleSheet, View } from 'react-native';
import { customerOf } from '@/store/customer';
import { useAppSelector } from '@/store/hooks';
import { isUnverified } from '../reactions';
import AlertLine from './AlertLine';
import { pointExpiry } from './expiringPoints';

/** What a member should know: the points about to expire and the contacts still to verify. */
export default function PointExpiry() {
  const record = useAppSelector(({ user }) => user);
  const isMember = useAppSelector((state) => Boolean(customerOf(state)?.is_paid_member));
  if (!isMember || record.user?.is_allow_upgrade_member) return null;
  const expiry = pointExpiry(record.profileMembership);
  return (
    <>
      {!record.profileMembership && <View style={styles.room} />}
      {!!expiry && <AlertLine lead="Poin Anda akan hangus" text={expiry} />}
      {isUnverified(record, 'is_phone_verified') && <AlertLine text="Verifikasi No Telepon Anda" />}
      {isUnverified(record, 'is_email_verified') && <AlertLine text="Verifikasi Email Anda" />}
    </>
  );
}

/** The height of one line, which nearly every member gets. */
const styles = StyleSheet.create({ room: { height: 28 } });

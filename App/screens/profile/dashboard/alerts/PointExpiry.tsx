import { StyleSheet, View } from 'react-native';
import { customerOf } from '@/store/customer';
import { useAppSelector } from '@/store/hooks';
import { isUnverified } from '../questions';
import AlertLine from './AlertLine';
import { pointExpiry } from './expiringPoints';

/** Makes a text of the usual length, in place of the member's own until that has loaded. */
const PLACEHOLDER = { Point_exp: 100, point_exp_date: '30/12/31' };

/** What a member should know: the points about to expire and the contacts still to verify. */
export default function PointExpiry() {
  const record = useAppSelector(({ user }) => user);
  const isMember = useAppSelector((state) => Boolean(customerOf(state)?.is_paid_member));
  if (!isMember || record.user?.is_allow_upgrade_member) return null;
  const membership = record.profileMembership;
  return (
    <>
      {/* Until the points have loaded, an invisible line reserves the space. */}
      <View aria-hidden={!membership} style={!membership && styles.unseen}>
        <AlertLine lead="Poin Anda akan hangus" text={pointExpiry(membership ?? PLACEHOLDER)} />
      </View>
      {isUnverified(record, 'is_phone_verified') && <AlertLine text="Verifikasi No Telepon Anda" />}
      {isUnverified(record, 'is_email_verified') && <AlertLine text="Verifikasi Email Anda" />}
    </>
  );
}

const styles = StyleSheet.create({ unseen: { opacity: 0 } });

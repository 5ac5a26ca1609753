import dayjs from 'dayjs';
import 'dayjs/locale/id';
import type { MembershipProfile } from '@/types/customer';

/** "26/12/31" → "31 Des 2026" */
function writtenOut(date?: string) {
  const [year, month, day] = (date ?? '').split('/').map(Number);
  if (!year || !month || !day) return '-';
  return dayjs(new Date(2000 + year, month - 1, day))
    .locale('id')
    .format('DD MMM YYYY');
}

/** The points that expire next, and when: "-120 point pada 31 Des 2026". Empty when none do. */
export const pointExpiry = (profile: Partial<MembershipProfile> | null): string =>
  profile?.Point_exp
    ? `-${profile.Point_exp} point pada ${writtenOut(profile.point_exp_date)}`
    : '';

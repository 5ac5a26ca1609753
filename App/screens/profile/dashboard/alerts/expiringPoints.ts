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

/** The points that expire next, and when: "-120 point pada 31 Des 2026". */
export const pointExpiry = ({ Point_exp, point_exp_date }: Partial<MembershipProfile>): string =>
  `${Point_exp ? -Point_exp : 0} point pada ${writtenOut(point_exp_date)}`;

import { fullName } from '@/basics/format';
import { backEndTime, momentOf } from '@/basics/moment';
import type { CompanyCode, RegroupedProfile, UserProfile } from '@/types/customer';
import { asItCame } from '@/types/readers';

/** The customer's profile as it is sent together with a card to connect. */
export function profileWithCard(
  user: UserProfile,
  company: CompanyCode,
  card: string,
): RegroupedProfile {
  const { ZBT, NWK, FMQ } = user.group ?? {};
  const group = { ...user.group, ZBT: ZBT || '', NWK: NWK || '', FMQ: FMQ || '' };
  const [first_name = '', ...others] = fullName(user).trim().split(' ');
  const birth = backEndTime(momentOf(user.birth_date));
  return {
    ...asItCame(user),
    group: { ...group, [company]: card },
    oldGroup: user.group ? group : {},
    first_name,
    last_name: others.join(' '),
    birth_date: birth.isValid() ? birth.format('YYYY-M-D') : undefined,
  };
}

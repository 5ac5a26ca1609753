import dayjs from 'dayjs';
import { fullName, splitName } from '@/basics/format';
import { backEndTime, momentOf } from '@/basics/moment';
import { codeOf } from '@/basics/typed';
import type { CardChange, ProfileForm, RegroupedProfile, UserProfile } from '@/types/customer';
import { asItCame } from '@/types/readers';

const UNKNOWN_BIRTHDAY = '1990-01-01';

/** Stands for a choice that was never made. */
const OPEN = -1;

const isDay = (text: string) =>
  /^\d{4}-\d\d-\d\d$/.test(text) && dayjs(text).format('YYYY-MM-DD') === text;

/** A profile as its form sends it. Fields that the form doesn't show go back unchanged. */
export const profileFormOf = (user: UserProfile): ProfileForm => ({
  full_name: fullName(user),
  birth_date: user.birth_date && isDay(user.birth_date) ? user.birth_date : UNKNOWN_BIRTHDAY,
  // Blanks have once taken the place of the last digits.
  ktp: codeOf(user.ktp ?? ''),
  marital_status: user.marital_status ?? OPEN,
  sex: user.sex ?? OPEN,
  city: user.city ?? '',
  address: user.address ?? '',
  birth_place: user.birth_place ?? 'unknown',
});

/** A profile as it is sent together with a member card to connect. */
export function regroupedProfile(
  user: UserProfile,
  { group: changed, ...others }: CardChange,
): RegroupedProfile {
  const { ZBT, NWK, FMQ } = user.group ?? {};
  const group = { ...user.group, ZBT: ZBT || '', NWK: NWK || '', FMQ: FMQ || '' };
  const birth = backEndTime(momentOf(user.birth_date));
  return {
    ...asItCame(user),
    oldGroup: user.group ? group : {},
    ...splitName(fullName(user)),
    birth_date: birth.isValid() ? birth.format('YYYY-M-D') : undefined,
    ...others,
    group: { ...group, ...changed },
  };
}

import dayjs from 'dayjs';
import { backEndTime, momentOf } from '@/basics/backEndTime';
import { fullName, splitName } from '@/basics/format';
import { withoutBlanks } from '@/basics/inputText';
import type {
  MemberCardChange,
  ProfileForm,
  ProfileWithMemberCards,
  UserProfile,
} from '@/types/customer';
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
  // An old number may hold blanks, which forms counted as digits: its last digits are missing.
  ktp: withoutBlanks(user.ktp ?? ''),
  marital_status: user.marital_status ?? OPEN,
  sex: user.sex ?? OPEN,
  city: user.city ?? '',
  address: user.address ?? '',
  birth_place: user.birth_place ?? 'unknown',
});

/** A profile as it is sent together with a member card to connect. */
export function withMemberCards(
  user: UserProfile,
  { group: changedGroup, ...otherFields }: MemberCardChange,
): ProfileWithMemberCards {
  const { ZBT, NWK, FMQ } = user.group ?? {};
  const group = { ...user.group, ZBT: ZBT || '', NWK: NWK || '', FMQ: FMQ || '' };
  const birth = backEndTime(momentOf(user.birth_date));
  return {
    ...asItCame(user),
    oldGroup: user.group ? group : {},
    ...splitName(fullName(user)),
    birth_date: birth.isValid() ? birth.format('YYYY-M-D') : undefined,
    ...otherFields,
    group: { ...group, ...changedGroup },
  };
}

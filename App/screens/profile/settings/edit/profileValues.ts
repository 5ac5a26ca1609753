import dayjs from 'dayjs';
import { fullName } from '@/basics/format';
import { codeOf } from '@/basics/typed';
import type { ProfileForm, UserProfile } from '@/types/customer';

/** What a customer can change without a code. */
export type ProfileValues = Pick<ProfileForm, 'ktp' | 'sex' | 'marital_status' | 'birth_date'>;

const UNKNOWN_BIRTHDAY = '1990-01-01';

/** Stands for a choice that was never made. */
const OPEN = -1;

export const sexes = [
  { value: 0, name: 'Wanita' },
  { value: 1, name: 'Pria' },
];

export const maritalStates = [
  { value: 1, name: 'Menikah' },
  { value: 2, name: 'Belum Menikah' },
  { value: 3, name: 'Lainnya' },
];

const isDay = (text: string) =>
  /^\d{4}-\d\d-\d\d$/.test(text) && dayjs(text).format('YYYY-MM-DD') === text;

export const valuesOf = ({ ktp, sex, marital_status, birth_date }: UserProfile): ProfileValues => ({
  // Blanks have once taken the place of the last digits.
  ktp: codeOf(ktp ?? ''),
  sex: sex ?? OPEN,
  marital_status: marital_status ?? OPEN,
  birth_date: birth_date && isDay(birth_date) ? birth_date : UNKNOWN_BIRTHDAY,
});

export function ktpError(ktp: string): string | undefined {
  if (!ktp) return 'No. KTP tidak boleh kosong';
  return ktp.length < 16 ? 'No. KTP tidak boleh kurang dari 16 digit' : undefined;
}

/** The form as it is sent. Fields that it doesn't show go back unchanged. */
export const updateOf = (user: UserProfile, values: ProfileValues): ProfileForm => ({
  full_name: fullName(user),
  birth_date: values.birth_date,
  ktp: values.ktp,
  marital_status: values.marital_status,
  sex: values.sex,
  city: user.city ?? '',
  address: user.address ?? '',
  birth_place: user.birth_place ?? 'unknown',
});

/** Analytics get only the last digits of the identity card. */
export const trackedUpdate = ({
  full_name,
  birth_date,
  sex,
  ktp,
  marital_status,
}: ProfileForm) => ({
  Name: full_name,
  'Birth Date': birth_date,
  Gender: sex === 0 ? 'Wanita' : 'Pria',
  'ID Card': ktp.slice(-4),
  Status: maritalStates.find(({ value }) => value === marital_status)?.name ?? 'Lainnya',
});

import type { ProfileForm } from '@/types/customer';

export const sexes = [
  { value: 0, name: 'Wanita' },
  { value: 1, name: 'Pria' },
];

export const maritalStates = [
  { value: 1, name: 'Menikah' },
  { value: 2, name: 'Belum Menikah' },
  { value: 3, name: 'Lainnya' },
];

export function ktpError(ktp: string): string | undefined {
  if (!ktp) return 'No. KTP tidak boleh kosong';
  return ktp.length < 16 ? 'No. KTP tidak boleh kurang dari 16 digit' : undefined;
}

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

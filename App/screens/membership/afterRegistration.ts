import type { CompanyCode } from '@/types/customer';

/** Opens the upgrade with the news that the registration has worked. */
export const afterRegistration = (route: CompanyCode) => ({
  route,
  newMember: 'Pendaftaran Member Orv berhasil',
});

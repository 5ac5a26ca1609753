import type { CompanyCode } from '@/types/customer';

/** The params of the upgrade page that say that the registration has worked. */
export const afterRegistration = (route: CompanyCode) => ({
  route,
  newMember: 'Pendaftaran Member Orv berhasil',
});

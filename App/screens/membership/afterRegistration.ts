import type { CompanyCode } from '@/types/customer';

/** Parameters for the upgrade page: its title then says that the registration has worked. */
export const afterRegistration = (route: CompanyCode) => ({
  route,
  newMember: 'Pendaftaran Member Orv berhasil',
});

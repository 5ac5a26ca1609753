import type { UserProfile } from '@/types/customer';
import type { ApiClient } from './ApiClient';

/** How the profile tells, after a lost answer, whether a change of it was made. */
export const profileShows = (api: ApiClient, shows: (profile: UserProfile) => boolean) => ({
  read: () => api.getProfile(),
  isMade: (profile?: UserProfile) => profile && shows(profile),
  shownIn: 'profil Anda',
});

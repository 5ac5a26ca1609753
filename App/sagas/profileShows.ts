import type { UserProfile } from '@/types/customer';
import type { ApiClient } from './ApiClient';

/** How the profile tells, after a lost answer, whether a change of it was made. */
export const profileShows = (api: ApiClient, isMade: (profile: UserProfile) => boolean) => ({
  read: () => api.getProfile(),
  find: (profile?: UserProfile) => (profile && isMade(profile) ? null : undefined),
  shownIn: 'profil Anda',
});

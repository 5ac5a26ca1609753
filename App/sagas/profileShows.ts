import type { UserProfile } from '@/types/customer';
import type { ApiClient } from './ApiClient';

/**
 * The second half of a `sendOnce` for a change of the profile: after a lost answer, the app reads the
 * profile, and `isMade` tells from it whether the change was made.
 */
export const profileShows = (api: ApiClient, shows: (profile: UserProfile) => boolean) => ({
  read: () => api.getProfile(),
  isMade: (profile?: UserProfile) => profile && shows(profile),
  shownIn: 'profil Anda',
});

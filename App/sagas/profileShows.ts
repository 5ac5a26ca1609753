import { foundIn } from '@/http/sendOnce';
import type { UserProfile } from '@/types/customer';
import type { ApiClient } from './ApiClient';

/** Looks into the profile, after a lost answer, whether a change of it was made. */
export const profileShows = async (api: ApiClient, isMade: (profile: UserProfile) => boolean) =>
  foundIn(await api.getProfile(), (profile) => (profile && isMade(profile) ? null : undefined));

import { madeIn } from '@/http/sendOnce';
import type { UserProfile } from '@/types/customer';
import type { ApiClient } from './ApiClient';

/** Looks into the profile, after a lost answer, whether a change of it was made. */
export const profileShows = async (api: ApiClient, isMade: (profile: UserProfile) => boolean) =>
  madeIn(await api.getProfile(), (profile) => Boolean(profile && isMade(profile)));

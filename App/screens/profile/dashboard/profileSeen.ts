/** Holds "true" once the coach mark of the profile page has been finished. */
export const PROFILE_SEEN = '@profile';

import type { SocialProvider } from '@/types/account';

/**
 * The providers that a shopper can sign in with. Their kits are in no build yet; on the sample back
 * end the app asks for the e-mail address itself, and the word below proves it.
 */
export const socialAccounts = {
  providers: (process.env.EXPO_PUBLIC_SAMPLE === '1'
    ? ['google', 'facebook', 'apple']
    : []) as SocialProvider[],
  proof: 'sample',
};

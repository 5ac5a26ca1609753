import type { SocialProvider } from '@/types/account';

/**
 * The providers that a shopper can sign in with. No build contains their SDKs yet. With the sample
 * back end, the app itself asks for the e-mail address, and `proof` stands for the provider's
 * token.
 */
export const socialAccounts = {
  providers: (process.env.EXPO_PUBLIC_SAMPLE === '1'
    ? ['google', 'facebook', 'apple']
    : []) as SocialProvider[],
  proof: 'sample',
};

import { trimTrailingDot } from '@/basics/format';

/** An error text as the account's screens show it, whether or not it ends in a full stop. */
export const withHelp = (error: string): string =>
  `${trimTrailingDot(error)}. Jika ada keluhan silakan klik icon help center bawah.`;

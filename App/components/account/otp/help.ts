/** The end of every error text on the account's screens. */
export const HELP = '. Jika ada keluhan silakan klik icon help center bawah.';

/** Ends every refusal on the screens of the account. */
export const HELP = '. Jika ada keluhan silakan klik icon help center bawah.';

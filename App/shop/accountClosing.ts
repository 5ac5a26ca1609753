import { keptText } from '@/platform/keep';

/**
 * Tells that the customer's account is being closed, until it is clear what became of that. If the app ends before
 * the answer comes, the next start learns of it only by a sign-in that has expired.
 */
export const accountClosing = keptText('closing_account');

export const ACCOUNT_CLOSED = {
  title: 'Akun Kamu Berhasil Ditutup',
  message:
    'Akun kamu berhasil ditutup, email dan nomor telepon yang ditutup tidak bisa dipakai kembali, semoga kita bisa bertemu di lain waktu',
};

import type { SnackbarType } from '@/kit/page/Snackbar';
import { copyText } from '@/platform/clipboard';

/** Copies a voucher's code, and tells the shopper whether that worked. */
export async function copyVoucher(
  code: string,
  say: (message: string, type?: SnackbarType) => void,
  successText = 'Berhasil menyalin voucher',
) {
  if (await copyText(code)) say(successText);
  else say('Voucher belum dapat disalin', 'error');
}

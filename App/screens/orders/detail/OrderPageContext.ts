import { usePageContext } from '@/kit/context/PageContext';
import type { SnackbarRef } from '@/kit/page/Snackbar';
import { copyText } from '@/platform/clipboard';

/** What the parts of an order's page get from the page. */
export interface OrderPageContext {
  callSnackbar: SnackbarRef['call'];
}

/** Copies a number or an address, and says on the page whether that has worked. */
export function useCopy() {
  const { callSnackbar } = usePageContext<OrderPageContext>();
  return async (text: string) => {
    if (await copyText(text)) callSnackbar?.('Berhasil Tersalin');
    else callSnackbar?.('Belum dapat disalin', 'error');
  };
}

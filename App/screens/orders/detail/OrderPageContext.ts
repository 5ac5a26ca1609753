import { usePageContext } from '@/kit/context/PageContext';
import type { Messages } from '@/kit/page/useMessages';
import { copyText } from '@/platform/clipboard';

/** What the parts of an order's page get from the page. */
export type OrderPageContext = Messages;

/** Copies a number or an address, and says on the page whether that has worked. */
export function useCopy() {
  const { tell } = usePageContext<OrderPageContext>();
  return async (text: string) => {
    if (await copyText(text)) tell?.('Berhasil Tersalin');
    else tell?.('Belum dapat disalin', 'error');
  };
}

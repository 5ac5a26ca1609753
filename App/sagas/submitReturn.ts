import { isRefused, successWith } from '@/http/outcome';
import { sendOnce } from '@/http/sendOnce';
import { expectedRefund } from '@/shop/refund';
import type { ApiResponse } from '@/types/api';
import { isSameId } from '@/types/readers';
import type { ReturnRequest, ReturnResult, ReturnStatus } from '@/types/returns';
import type { ApiClient } from './ApiClient';

/**
 * Sends a return request only once. When the answer is lost, the order's list of returns shows
 * whether one for the same items has come.
 */
export function submitReturn(
  api: ApiClient,
  request: ReturnRequest,
): Promise<ApiResponse<ReturnResult[]>> {
  const { orderNo, customerEmail, detail } = request;
  const products = detail.flatMap(({ newData }) => newData.map(({ itemData }) => itemData));
  const productOf = ({ item }: ReturnStatus) =>
    products.find((each) => isSameId(each.sales_order_item_id, item.sales_order_item_id));
  const resultOf = (newReturn: ReturnStatus): ReturnResult => {
    const { created_at, name } = newReturn.item;
    const sku = productOf(newReturn)?.sku ?? '';
    return { ...newReturn, ...expectedRefund(newReturn), created_at, item: { name, sku } };
  };
  const read = () => api.getReturnStatus(orderNo, customerEmail);
  return sendOnce({
    names: products.map(({ sales_order_item_id }) => `return ${orderNo} ${sales_order_item_id}`),
    choice: request,
    before: async () => {
      const response = await read();
      // An order without returns may have no list of them.
      return isRefused(response) ? successWith({ return_refund: [] }) : response;
    },
    send: () => api.submitReturn(request),
    read,
    find: (now, before) => {
      const knownNumbers = before?.return_refund?.map(({ refund_no }) => refund_no) ?? [];
      const newReturns = (now?.return_refund ?? []).filter(
        (each) => !knownNumbers.includes(each.refund_no) && productOf(each),
      );
      const isWhole = new Set(newReturns.map(productOf)).size === products.length;
      return isWhole ? newReturns.map(resultOf) : undefined;
    },
    isGrave: true,
    shownIn: 'status pengembalian pesanan Anda',
  });
}

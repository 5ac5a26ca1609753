import { mayPass } from '@/http/outcome';
import { foundIn, sendOnce, unsentBy } from '@/http/sendOnce';
import { expectedRefund } from '@/shop/refund';
import type { ApiResponse } from '@/types/api';
import { isSameId } from '@/types/readers';
import type { ReturnRequest, ReturnResult, ReturnStatus } from '@/types/returns';
import type { ApiClient } from './ApiClient';

/**
 * Sends a return request only once. When the answer is lost, the order's list of returns shows
 * whether the request was made.
 */
export async function submitReturn(
  api: ApiClient,
  request: ReturnRequest,
): Promise<ApiResponse<ReturnResult[]>> {
  const { orderNo, customerEmail, detail } = request;
  const products = detail.flatMap(({ newData }) => newData.map(({ itemData }) => itemData));
  const change = [orderNo, ...products.map(({ sales_order_item_id }) => sales_order_item_id)];
  const load = () => api.getReturnStatus(orderNo, customerEmail);
  const before = await load();
  if (mayPass(before)) return unsentBy(change, before);
  const known = before.data?.data?.return_refund?.map(({ refund_no }) => refund_no) ?? [];

  const resultOf = (made: ReturnStatus): ReturnResult => {
    const { created_at, name, sales_order_item_id } = made.item;
    const sku =
      products.find((each) => isSameId(each.sales_order_item_id, sales_order_item_id))?.sku ?? '';
    return { ...made, ...expectedRefund(made), created_at, item: { name, sku } };
  };
  return sendOnce(
    change,
    () => api.submitReturn(request),
    async () =>
      foundIn(await load(), (now) => {
        const made = now?.return_refund?.filter(({ refund_no }) => !known.includes(refund_no));
        return made?.length ? made.map(resultOf) : undefined;
      }),
  );
}

import { lookFirst } from '@/http/lookFirst';
import { answered, isRefused } from '@/http/outcome';
import { sendOnce } from '@/http/sendOnce';
import { pickupAt } from '@/shop/pickupAddress';
import { expectedRefund, isAsChosen, RETURNED_MEANWHILE } from '@/shop/refund';
import type { ApiResponse } from '@/types/api';
import { isSameId } from '@/types/readers';
import type { PickupAddress, ReturnRequest, ReturnResult, ReturnStatus } from '@/types/returns';
import type { ApiClient } from './ApiClient';
import { heldAddress } from './heldAddress';

interface Pickup {
  /** Gives access to the customer's addresses. */
  customer_token: string;
  typed: Partial<PickupAddress> | null;
}

/** Minutes have passed since the pickup address was chosen: another device may have changed it. */
function sendWithAddress(
  api: ApiClient,
  request: ReturnRequest,
  { customer_token, typed }: Pickup,
): Promise<ApiResponse<ReturnResult[]>> {
  const { newAddress } = request;
  if (!newAddress?.address_id) return api.submitReturn(request);
  return lookFirst({
    read: async () =>
      heldAddress(
        newAddress.address_id,
        await api.getReturnAddresses({ customer_token }),
        'Alamat penjemputan sudah dihapus. Silakan kembali dan pilih alamat lain',
      ),
    send: (held) =>
      api.submitReturn({ ...request, newAddress: { ...newAddress, ...pickupAt(held), ...typed } }),
  });
}

/**
 * Sends a return request only once. When the answer is lost, the order's list of returns shows
 * whether one for the same items has come.
 */
export function submitReturn(
  api: ApiClient,
  request: ReturnRequest,
  pickup: Pickup,
): Promise<ApiResponse<ReturnResult[]>> {
  const { orderNo, customerEmail, detail } = request;
  const products = detail.flatMap(({ newData }) => newData.map(({ itemData }) => itemData));
  const productOf = ({ item }: ReturnStatus) =>
    products.find((each) => isSameId(each.sales_order_item_id, item.sales_order_item_id));
  const resultOf = (made: ReturnStatus): ReturnResult => {
    const { created_at, name } = made.item;
    const sku = productOf(made)?.sku ?? '';
    return { ...made, ...expectedRefund(made), created_at, item: { name, sku } };
  };
  const read = () => api.getReturnStatus(orderNo, customerEmail);
  return sendOnce({
    names: products.map(({ sales_order_item_id }) => `return ${orderNo} ${sales_order_item_id}`),
    choice: request,
    before: async () => {
      const held = await read();
      // An order without returns may have no list of them.
      return isRefused(held) ? answered({ return_refund: [] }) : held;
    },
    send: () =>
      lookFirst({
        read: () => api.getReturnOrder(orderNo, customerEmail),
        objection: (order) => !isAsChosen(products, order) && RETURNED_MEANWHILE,
        send: () => sendWithAddress(api, request, pickup),
      }),
    read,
    find: (now, before) => {
      const known = before?.return_refund?.map(({ refund_no }) => refund_no) ?? [];
      const made = (now?.return_refund ?? []).filter(
        (each) => !known.includes(each.refund_no) && productOf(each),
      );
      const isWhole = new Set(made.map(productOf)).size === products.length;
      return isWhole ? made.map(resultOf) : undefined;
    },
    isGrave: true,
    shownIn: 'status pengembalian pesanan Anda',
  });
}

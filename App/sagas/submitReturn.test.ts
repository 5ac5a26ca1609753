import { answered, unanswered } from '@/http/outcome';
import type { ReturnRequest, ReturnStatus } from '@/types/returns';
import type { ApiClient } from './ApiClient';
import { submitReturn } from './submitReturn';

test('a return whose answer is lost names its item, whichever way the ids are written', async () => {
  const made = { refund_no: 'R1', item: { sales_order_item_id: '501', name: 'Rak' } };
  const lists = [[], [made as ReturnStatus]];
  const order = { invoices: [{ items: [{ sales_order_item_id: '501' }] }] };
  const api = {
    getReturnOrder: async () => answered(order),
    getReturnStatus: async () => answered({ return_refund: lists.shift() }),
    submitReturn: async () => unanswered,
  } as unknown as ApiClient;
  const itemData = { sales_order_item_id: 501, sku: 'RAK-1' };
  const request = { orderNo: 'U1', detail: [{ newData: [{ itemData }] }] };
  const { data } = await submitReturn(api, request as ReturnRequest);
  expect(data?.data).toMatchObject([{ refund_no: 'R1', item: { name: 'Rak', sku: 'RAK-1' } }]);
});

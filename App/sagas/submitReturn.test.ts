import { noAnswer, refusalWith, successWith } from '@/http/outcome';
import type { ApiResponse } from '@/types/api';
import type { ReturnRequest, ReturnStatus } from '@/types/returns';
import type { ApiClient } from './ApiClient';
import { submitReturn } from './submitReturn';

test.each<[string, ApiResponse]>([
  ['no returns yet', successWith({ return_refund: [] })],
  ['no list of returns yet', refusalWith('Data tidak ditemukan')],
])('a return whose answer is lost names its item, also when its order has %s', async (_, first) => {
  // One answer writes the ids as numbers, another one as texts.
  const newReturn = { refund_no: 'R1', item: { sales_order_item_id: '501', name: 'Rak' } };
  const lists = [first, successWith({ return_refund: [newReturn as ReturnStatus] })];
  const api = {
    getReturnStatus: async () => lists.shift(),
    submitReturn: async () => noAnswer,
  } as unknown as ApiClient;
  const itemData = { sales_order_item_id: 501, sku: 'RAK-1' };
  const request = { orderNo: 'U1', detail: [{ newData: [{ itemData }] }] };
  const { data } = await submitReturn(api, request as ReturnRequest);
  expect(data?.data).toMatchObject([{ refund_no: 'R1', item: { name: 'Rak', sku: 'RAK-1' } }]);
});

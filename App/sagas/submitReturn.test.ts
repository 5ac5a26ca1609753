import { noAnswer, refusalWith, successWith } from '@/http/outcome';
import type { ReturnRequest, ReturnStatus } from '@/types/returns';
import type { ApiClient } from './ApiClient';
import { submitReturn } from './submitReturn';

// One answer writes the ids as numbers, another one as texts.
const returnOf = (refund_no: string) =>
  ({ refund_no, item: { sales_order_item_id: '501', name: 'Rak' } }) as ReturnStatus;

test.each<[string, ReturnStatus[] | null]>([
  ['no returns yet', []],
  ['no list of returns yet', null],
  ['a return of another piece', [returnOf('R0')]],
])('a return whose answer is lost names its item, also when its order has %s', async (_, known) => {
  const lists = [
    known ? successWith({ return_refund: known }) : refusalWith('Data tidak ditemukan'),
    successWith({ return_refund: [...(known ?? []), returnOf('R1')] }),
  ];
  const api = {
    getReturnStatus: async () => lists.shift(),
    submitReturn: async () => noAnswer,
  } as unknown as ApiClient;
  const itemData = { sales_order_item_id: 501, sku: 'RAK-1' };
  const request = { orderNo: 'U1', detail: [{ newData: [{ itemData }] }] };
  const { data } = await submitReturn(api, request as ReturnRequest);
  expect(data?.data).toMatchObject([{ refund_no: 'R1', item: { name: 'Rak', sku: 'RAK-1' } }]);
});

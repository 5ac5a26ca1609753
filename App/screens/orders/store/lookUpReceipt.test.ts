import { connect } from '../../../../backend/connect';
import { lookUpReceipt } from './lookUpReceipt';

const UNKNOWN = 'Tidak dapat menemukan transaksi dengan nomor receipt yang anda masukkan';
const path = (list: string) => `/api/domvela/user/domvela/transaction-${list}-list`;

test.each([
  ['a receipt with deliveries', 'R2600101', [], { deliveryOrder: 2 }],
  [
    'a receipt with installations only',
    'R2600101',
    [{ path: path('delivery') }],
    { deliveryOrder: 0 },
  ],
  ['an unknown receipt', 'R9', [], UNKNOWN],
  ['a receipt number that the back end refuses', 'R9', [{ path: '/', status: 404 }], UNKNOWN],
  ['a lost connection', 'R2600101', [{ path: '/', drop: true }], 'Terjadi kesalahan koneksi'],
])('the result for %s', async (_, receiptNo, rules, expected) => {
  const backend = connect();
  for (const rule of rules) await backend.rule({ body: { error: null, data: null }, ...rule });
  expect(await lookUpReceipt(receiptNo)).toEqual(
    typeof expected === 'string' ? { error: expected } : { receipt: { receiptNo, ...expected } },
  );
});

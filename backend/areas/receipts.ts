import type { Id } from '@/types/readers';
import type { DeliveryOrderStatus } from '@/types/receipt';
import { type Answers, Refusal } from '../answer';
import type { SampleState } from '../state';
import type { StoredJob } from '../stored';

const PAGE_SIZE = 10;

const DELIVERY_TEXTS: Record<string, string> = {
  0: 'Menunggu',
  1: 'Siap Kirim',
  2: 'Dalam Perjalanan',
  3: 'Terkirim',
  4: 'Dibatalkan',
  5: 'Ditunda',
  6: 'Dikirimkan oleh Ekspedisi',
};

const INSTALLATION_TEXTS: Record<string, string> = {
  0: 'Menunggu',
  1: 'Siap Berangkat',
  2: 'Dalam Perjalanan',
  3: 'Terpasang',
  4: 'Dibatalkan',
  5: 'Ditunda',
  6: 'Terpasang - Belum Lengkap',
};

const purchasesOf = (state: SampleState, customerId: Id | null) =>
  Object.values(state.receipts)
    .filter(({ customer_id }) => customer_id !== null && customer_id === customerId)
    .sort((one, other) => other.trxdate.localeCompare(one.trxdate));

const findReceipt = (state: SampleState, no: string) => state.receipts[no.trim().toUpperCase()];

const rowOf = ({ notrans, dlv_status, ins_status }: StoredJob) => ({
  notrans,
  jobid: `J${notrans}`,
  siteid: 'S01',
  dlv_status_desc: dlv_status && DELIVERY_TEXTS[dlv_status],
  ins_status_desc: ins_status && INSTALLATION_TEXTS[ins_status],
});

const rowsOf = (jobs: StoredJob[] = []) => (jobs.length ? jobs.map(rowOf) : null);

function findJob(state: SampleState, kind: 'deliveries' | 'installations', no: string) {
  const job = Object.values(state.receipts)
    .flatMap((receipt) => receipt[kind])
    .find(({ notrans }) => notrans === no);
  if (!job) throw new Refusal('Data pengiriman tidak ditemukan');
  return job;
}

/** The installer goes from the store to the customer in 15 minutes, and then starts again. */
function positionAt(now: Date, { cust_addr_lat, cust_addr_lng }: DeliveryOrderStatus) {
  const remainingShare = 1 - (now.getTime() % 900_000) / 900_000;
  return {
    lat: Number(cust_addr_lat) + 0.03 * remainingShare,
    lon: Number(cust_addr_lng) + 0.05 * remainingShare,
  };
}

export const receiptAnswers = {
  getStorePurchases: ({ values: [page], state, customerId }) => {
    const purchases = purchasesOf(state, customerId);
    const start = (Number(page) - 1) * PAGE_SIZE;
    return {
      rows: purchases
        .slice(start, start + PAGE_SIZE)
        .map(({ store_name, receive_no, trxdate, amount, point }) => ({
          store_name,
          receive_no,
          trxdate,
          amount,
          point,
        })),
      count: purchases.length,
    };
  },

  getReceiptNumbers: ({ state, customerId }) =>
    purchasesOf(state, customerId).map(({ receive_no }) => receive_no),

  getDigitalReceipt: ({ values: [no], state }) => findReceipt(state, no)?.printed ?? null,
  getDeliveries: ({ values: [no], state }) => rowsOf(findReceipt(state, no)?.deliveries),
  getInstallations: ({ values: [no], state }) => rowsOf(findReceipt(state, no)?.installations),

  getDeliveryStatus: ({ values: [no], state }) => findJob(state, 'deliveries', no),
  getInstallationStatus: ({ values: [no], state }) => findJob(state, 'installations', no),
  getInstallerLocation: ({ values: [no], state, now }) =>
    positionAt(now, findJob(state, 'installations', no)),

  sendSatisfactionRate: ({ values: [rate], state }) => {
    if (state.satisfaction[rate.transaction_no])
      throw new Refusal('Anda sudah memberikan penilaian untuk transaksi ini');
    state.satisfaction[rate.transaction_no] = rate;
    return null;
  },
} satisfies Answers;

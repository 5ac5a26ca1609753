import AppConfig from '@/config/AppConfig';
import type { BankAccount, BankOption, RedeemableVoucher } from '@/types/voucher';
import type { StoredDeal, Wallet } from '../stored';
import { daysAfter, timeText } from '../time';
import { rina } from './rina';

export const banks: BankOption[] = [
  { name: 'Bank Nusa', bic: 'NUSAIDJX' },
  { name: 'Bank Samudra', bic: 'SMDRIDJX' },
  { name: 'Bank Merapi', bic: 'MRPIIDJX' },
  { name: 'Bank Khatulistiwa', bic: 'KHTLIDJX' },
];

export const redeemableVouchers: RedeemableVoucher[] = [
  { voucherid: 'V25', amount: 25_000, tradepoint: 250 },
  { voucherid: 'V50', amount: 50_000, tradepoint: 500 },
  { voucherid: 'V100', amount: 100_000, tradepoint: 1000 },
  { voucherid: 'V250', amount: 250_000, tradepoint: 2500 },
];

const DEALS: [amount: number, purpose: string, banner: string, category?: string][] = [
  [50_000, 'untuk sofa', 'ruang-tamu', 'furniture/sofa'],
  [100_000, 'untuk kasur', 'kamar-tidur', 'furniture/kasur'],
  [25_000, 'tanpa minimum belanja', 'gratis-ongkir'],
  [200_000, 'khusus member', 'member'],
  [75_000, 'untuk meja makan', 'ruang-makan', 'furniture/meja-makan'],
  [30_000, 'untuk dekorasi', 'akhir-tahun'],
  [150_000, 'untuk lemari', 'kamar-tidur', 'furniture/lemari'],
  [20_000, 'untuk peralatan dapur', 'dapur', 'dapur/alat-masak'],
  [60_000, 'untuk lampu', 'akhir-tahun', 'dekorasi/lampu'],
  [40_000, 'untuk karpet', 'ruang-tamu', 'dekorasi/karpet'],
  [80_000, 'untuk kursi kerja', 'ruang-kerja', 'furniture/kursi-kantor'],
  [35_000, 'untuk rak', 'penyimpanan', 'furniture/rak-buku'],
  [45_000, 'untuk perlengkapan mandi', 'penyimpanan'],
  [90_000, 'untuk kamar anak', 'kamar-tidur'],
];

const dealOf = (
  [amount, purpose, banner, category]: (typeof DEALS)[number],
  index: number,
  now: Date,
): StoredDeal => ({
  voucher_deals_id: 801 + index,
  title: `Voucher ${amount / 1000} ribu ${purpose}`,
  amount,
  expired_at: timeText(daysAfter(now, 5 + index * 3)),
  banner_image_small_url: `/v1/voucher/${banner}-960x280.webp`,
  banner_image_large_url: `/v1/voucher/${banner}-900x452.webp`,
  description: `<p>Hemat ${amount / 1000} ribu ${purpose}. Klaim sekarang dan pakai sebelum masa berlakunya habis.</p>`,
  tnc: '<ol><li>Satu voucher untuk satu transaksi.</li><li>Tidak dapat diuangkan.</li></ol>',
  page_url: category
    ? `https://${AppConfig.domvelaLinkHost}/c/${category}.html?itm_source=voucher-deals`
    : '',
  user_type: index === 3 ? 1 : 0,
  online_quota: 100,
  // The third deal has no vouchers left, the fifth only those for stores.
  claimed_online_quota: index === 2 || index === 4 ? 100 : 12 + index * 5,
  offline_quota: index === 1 ? 0 : 50,
  claimed_offline_quota: index === 1 ? 0 : index === 2 ? 50 : 8 + index,
  total_quota: index === 1 ? 100 : 150,
});

export const sampleDeals = (now: Date): Record<string, StoredDeal> =>
  Object.fromEntries(DEALS.map((deal, index) => [801 + index, dealOf(deal, index, now)]));

export const STORE_TERMS =
  'Tunjukkan kode QR kepada kasir. Berlaku satu kali di semua toko Domvela.';

/** The code of a store voucher that was already used. */
const USED = 'STD0002';

export const sampleUsedVouchers = (now: Date): Record<string, string> => ({
  [USED]: timeText(daysAfter(now, -2)),
});

export function sampleWallets(
  now: Date,
  deals: Record<string, StoredDeal>,
): Record<string, Wallet> {
  const inDays = (days: number) => timeText(daysAfter(now, days));
  const wallet: Wallet = {
    store: [
      {
        vouchercode: 'GV00100',
        voucher_category: 'voucher',
        amount: 100_000,
        expired_date: inDays(60),
      },
      {
        vouchercode: 'GV00050',
        voucher_category: 'voucher',
        amount: 50_000,
        expired_date: inDays(4),
      },
      {
        vouchercode: 'CB00025',
        voucher_category: 'cashback',
        amount: 25_000,
        expired_date: inDays(20),
      },
      ...['STD0001', USED].map((vouchercode, index) => ({
        vouchercode,
        voucher_category: 'store_voucher_deals',
        amount: 60_000 - index * 20_000,
        expired_date: inDays(12),
        type: 'Voucher Toko',
        tnc: STORE_TERMS,
        deals_data: deals[809 + index],
      })),
    ],
    online: [
      {
        voucher_code: 'RFD-7K2M',
        voucher_code_title: 'Voucher Refund',
        voucher_amount: 350_000,
        voucher_type: 'Refund',
        voucher_category: 'mine',
        expired_date: inDays(90),
        snk: 'Voucher pengembalian dana. Dapat dipakai berbelanja atau dicairkan ke rekening Anda.',
        is_refundable: true,
        is_refunded: false,
        is_dc_voucher: false,
      },
      {
        voucher_code: 'RFD-9Q4T',
        voucher_code_title: 'Voucher Refund',
        voucher_amount: 125_000,
        voucher_type: 'Refund',
        voucher_category: 'mine',
        expired_date: inDays(80),
        snk: 'Voucher pengembalian dana dari pembelian di toko.',
        is_refundable: true,
        is_refunded: false,
        is_dc_voucher: true,
      },
      {
        voucher_code: 'CBK-20',
        voucher_code_title: 'Cashback 20 ribu',
        voucher_amount: 20_000,
        voucher_type: 'Cashback',
        voucher_category: 'mine',
        expired_date: inDays(2),
        snk: 'Minimum belanja Rp 200.000.',
      },
      {
        voucher_code: 'PTS-50',
        voucher_code_title: 'Voucher dari poin',
        voucher_amount: 50_000,
        voucher_type: 'Redeem',
        voucher_category: 'mine',
        expired_date: inDays(30),
        snk: 'Minimum belanja Rp 250.000.',
      },
      {
        voucher_code: 'STP-10',
        voucher_code_title: 'Voucher stamp',
        voucher_amount: 10_000,
        voucher_type: 'Digital Stamp',
        voucher_category: 'mine',
        expired_date: inDays(14),
        snk: 'Dapat ditukar menjadi stamp digital.',
        total_stamp: 5,
      },
      {
        voucher_code: 'HEMAT75',
        voucher_code_title: 'Hemat 75 ribu',
        voucher_amount: 75_000,
        voucher_type: 'Online Deals',
        voucher_category: 'promo',
        expired_date: inDays(10),
        promo_description: 'Potongan Rp 75.000 untuk belanja pertama di aplikasi.',
        snk: 'Minimum belanja Rp 750.000.',
      },
    ],
  };
  return { [rina.customer_id]: wallet };
}

export const sampleBankAccounts = (): Record<string, BankAccount[]> => ({
  [rina.customer_id]: [
    {
      customer_rekening_id: 301,
      account_name: rina.full_name,
      account_number: '1234567890',
      phone: rina.phone,
      branch_name: 'Jakarta Barat',
      bic: 'NUSAIDJX',
    },
  ],
});

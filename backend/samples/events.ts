import type { PromoEvent } from '@/types/content';
import { someOf } from '../lists/categories';
import { dateText } from '../time';

/** Sales last from midnight to midnight, Western Indonesian Time. */
const today = (now: Date) => ({
  start_date: `${dateText(now)}T00:00:00+07:00`,
  end_date: `${dateText(now)}T23:59:59+07:00`,
});

export const flashSale = (now: Date): PromoEvent => ({
  status: '10',
  title: 'Flash Sale',
  url_key: 'flash-sale',
  ...today(now),
  small_banner: 'v1/banner/flash-sale-640x160.webp',
  term_conditions:
    '<ol><li>Harga khusus berlaku selama persediaan ada.</li><li>Maksimal 2 buah per produk untuk setiap pelanggan.</li><li>Tidak dapat digabung dengan voucher lain.</li></ol>',
  products: someOf('flash-sale.html', 12),
});

export const dailyDeals = (now: Date): PromoEvent => ({
  status: '10',
  title: 'Promo Hari Ini',
  url_key: 'daily-deals',
  ...today(now),
  small_banner: 'v1/banner/akhir-tahun-640x160.webp',
  term_conditions:
    '<p>Potongan harga berlaku hari ini saja, di aplikasi dan di semua toko Domvela.</p>',
  products: someOf('best-deal.html', 10),
});

import type { PromoEvent } from '@/types/content';
import { toListItem } from '../catalogue';
import { productsOf } from '../lists/categories';
import { dateText } from '../time';

/** Neighbours in the catalogue are alike; a band shows something of everything. */
function shown(urlKey: string, count: number) {
  const found = productsOf(urlKey).filter(({ is_in_stock }) => is_in_stock);
  const step = Math.max(1, Math.floor(found.length / count));
  return found
    .filter((_, at) => at % step === 0)
    .slice(0, count)
    .map(toListItem);
}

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
  products: shown('flash-sale.html', 12),
});

export const dailyDeals = (now: Date): PromoEvent => ({
  status: '10',
  title: 'Promo Hari Ini',
  url_key: 'daily-deals',
  ...today(now),
  small_banner: 'v1/banner/akhir-tahun-640x160.webp',
  term_conditions:
    '<p>Potongan harga berlaku hari ini saja, di aplikasi dan di semua toko Domvela.</p>',
  products: shown('best-deal.html', 10),
});

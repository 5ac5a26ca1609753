import { showToast } from '@/components/kit/toast/toasts';
import AppConfig from '@/config/AppConfig';
import { measurement } from '@/library/analytics';
import { share } from '@/platform/share';
import type { Product } from '@/types/product';

/** Opens the product in the app, or in the web shop where there is none. */
export function productLink(urlKey: string, sku = ''): string {
  const origin = `?itm_source=sharing+button&itm_campaign=Whatsapp&itm_term=${sku}`;
  const page = `${AppConfig.baseURL}domvela/pdp/${urlKey}`;
  return `https://${AppConfig.domvelaLinkHost}/?link=${page}${encodeURIComponent(origin)}`;
}

export async function shareProduct({ name, url_key }: Product, sku?: string) {
  const shared = share({ title: name, link: productLink(url_key, sku) });
  measurement.logEvent('user_share_product', { content_type: name, item_id: sku });
  const outcome = await shared;
  if (outcome === 'copied') showToast('Tautan produk disalin');
  if (outcome === 'failed') showToast('Tautan produk belum dapat disalin');
}

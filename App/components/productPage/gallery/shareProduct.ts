import AppConfig from '@/config/AppConfig';
import { showToast } from '@/kit/toast/toasts';
import { share } from '@/platform/share';
import { measurement } from '@/shop/analytics';
import type { Product } from '@/types/product';
import type { ReviewableProduct } from '@/types/review';

const linkTo = (urlKey: string) =>
  `https://${AppConfig.domvelaLinkHost}/?link=${AppConfig.baseURL}domvela/pdp/${urlKey}`;

/** A link that opens the product in the app, or in the web shop on devices without the app. */
export function productLink(urlKey: string, sku = ''): string {
  const origin = `?itm_source=sharing+button&itm_campaign=Whatsapp&itm_term=${sku}`;
  return linkTo(urlKey) + encodeURIComponent(origin);
}

async function shareLink(title: string, link: string) {
  const outcome = await share({ title, link });
  if (outcome === 'copied') showToast('Tautan produk disalin');
  if (outcome === 'failed') showToast('Tautan produk belum dapat disalin');
}

export async function shareProduct({ name, url_key }: Product, sku?: string) {
  const pendingShare = shareLink(name, productLink(url_key, sku));
  measurement.logEvent('user_share_product', { content_type: name, item_id: sku });
  await pendingShare;
}

/** Shares a product that the customer has reviewed. */
export function shareReviewed({ product_name, url_key, sku }: ReviewableProduct) {
  shareLink(product_name, linkTo(url_key));
  measurement.logEvent('share', { content_type: product_name, item_id: sku });
}

import { type ListSource, sourceOf } from '@/components/catalogue/list/listSource';
import type { CommonParams, StackParams, TrackingOrigin } from '@/navigation/params';
import type { CampaignTemplate } from '@/types/campaign';

/** The campaign that a promotion page was opened for. */
export interface CampaignLink {
  urlKey: string;
  /** The campaign's name in analytics. */
  title: string;
  companyCode: string;
  fromArticle?: string;
  /** The banner that led here may ask for another day and hour. */
  date: string;
  time: string;
  itmData?: TrackingOrigin;
}

export const trackingOriginOf = ({ itmData, itmParameter }: CommonParams) =>
  itmData ?? itmParameter;

export function linkOf({
  path = '',
  itemDetail,
  ...params
}: NonNullable<StackParams['PromoPage']> = {}): CampaignLink {
  const itmData = trackingOriginOf(params);
  const { url_key, company_code = '', fromArticle } = itemDetail?.data ?? {};
  const { date = '', time = '' } = itmData?.bannerData ?? {};
  return {
    urlKey: url_key || path,
    title: url_key || itmData?.promo || itmData?.itm_campaign || path || 'none',
    companyCode: path ? 'NWK' : company_code,
    fromArticle,
    date,
    time,
    itmData,
  };
}

/** The campaigns of these sister brands are kept under another company code. */
export const isSisters = ({ companyCode }: CampaignLink) =>
  ['KLOM', 'CORVEN'].includes(companyCode);

/** The products that a campaign ends with. */
export function closingList(
  { urlKey }: CampaignLink,
  { product_category, product_category_url_key, brand_id }: CampaignTemplate,
  round: number,
): ListSource | null {
  // Without a category the list would hold all that the shop has.
  if (!product_category || !product_category_url_key) return null;
  const data = { url_key: product_category_url_key, from: urlKey };
  return {
    ...sourceOf({ itemDetail: { data } }),
    isLinked: true,
    isCampaigns: true,
    brands: brand_id ? [`${brand_id}`] : [],
    round,
  };
}

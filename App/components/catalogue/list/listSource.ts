import AppConfig from '@/config/AppConfig';
import { roots } from '@/http/send';
import type { StackParams } from '@/navigation/params';

/** Where the products of a list come from. */
export interface ListSource {
  /** The category; empty for a list by keyword. */
  urlKey: string;
  keyword: string;
  companyCode: string;
  /** A product that the back end puts first. */
  boost: string;
  /** The base address of the service that has the category's details. */
  detailRoot: string;
  /** Opened by a link, or part of a campaign: its view isn't reported to analytics. */
  isLinked: boolean;
  /** The list is the last part of a campaign's page. */
  isCampaigns?: boolean;
  /** The ids of the brands that the list is filtered by at first. */
  brands?: string[];
  /** A new number loads the same list again from its first page. */
  round?: number;
}

const SISTER_BRANDS = ['klom', 'corven'];

export function sourceOf({
  path = '',
  itemDetail,
}: NonNullable<StackParams['ProductCataloguePage']> = {}): ListSource {
  const { url_key = '', company_code = '', from = '', boostEmarsys = '' } = itemDetail?.data ?? {};
  const keyword = itemDetail?.search ?? '';
  const urlKey = url_key || path;
  return {
    urlKey: keyword && urlKey.startsWith('jual/') ? '' : urlKey,
    keyword,
    companyCode: company_code,
    boost: String(boostEmarsys),
    detailRoot: SISTER_BRANDS.includes(from.toLowerCase()) ? AppConfig.pravoUrl : roots.api,
    isLinked: Boolean(path),
  };
}

import { get, post } from '@/http/define';
import { Campaign } from '@/types/campaign';
import {
  CmsBlockDetail,
  NewsEntry,
  NewsFeed,
  StaticPage,
  StaticRoute,
  WordingContent,
} from '@/types/content';
import { list, maybe, orEmpty, record, text } from '@/types/readers';

export const content = {
  getPageRedirect: get(() => record({ pageRedirect: maybe(text) }))<[keyword: string]>(
    '/product/pageredirect/:keyword',
  ),
  getStaticDetail: get(() => StaticRoute)<[path: string, query?: Record<string, string>]>(
    '/routes/:path?*',
  ),
  getStaticUrl: get(() => list(text))('/misc/static-url'),
  /** A campaign whose pictures lead to articles. */
  getArticlePage: post(() => orEmpty(Campaign))<[page: { url_key: string }]>('/zimo/article'),
  getCmsBlockDetail: get(() => CmsBlockDetail)<[identifier: string, companyCode?: string]>(
    '/misc/cms-block-detail?identifier&company_code',
  ),
  /** A campaign by its key, one page of components at a time. */
  getCampaign: get(() => Campaign)<
    [
      urlKey: string,
      companyCode: string,
      offset: number,
      isCustomerNew: boolean | string,
      date: string,
      hour: string,
    ]
  >(
    '/zimo/campaign/active/?url_key&company_code&type=mobile&offset&only_custom_category=0&is_customer_new&date&hour',
  ),
  getCampaignById: get(() => Campaign)<[referenceId: string]>(
    '/zimo/campaign/active/:reference_id',
  ),
  getWordingContent: get(() => orEmpty(WordingContent))<[title: string]>(
    '/zimo/getwordingcontent?companycode=NWK&title',
  ),

  // Offered to code added by a build: the app itself uses none of these.
  getStaticPage: get(() => StaticPage)<[urlKey: string]>('/misc/static-page/:url_key'),
  getNewsFeed: get(() => NewsFeed)('/misc/news'),
  addNews: post(() => list(NewsEntry))<[news: Partial<NewsEntry>]>('/misc/news'),
};

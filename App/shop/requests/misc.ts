import { get, post } from '@/http/define';
import { BankInstallment, CreditPlan, type CreditQuery } from '@/types/credit';
import { MarketplaceAcquisition } from '@/types/misc';
import { type Id, list, nothing, orEmpty } from '@/types/readers';
import { City, ExpressDelivery, Kecamatan, Position, Province } from '@/types/region';

export const misc = {
  getProvince: get(() => list(Province))('/misc/province'),
  getCity: get(() => list(City))<[provinceId: Id]>('/misc/city/:province_id'),
  getKecamatan: get(() => list(Kecamatan))<[cityId: Id]>('/misc/kecamatan/:city_id'),
  getExpressDelivery: get(() => orEmpty(ExpressDelivery))<[kecamatanId: Id]>(
    '/misc/express-delivery/:kecamatan_id',
  ),
  getIpLocation: get(() => Position)('/', { service: 'location' }),
  getBankInstallment: get(() => list(BankInstallment))('/misc/bank-installment'),
  getKredivoCalculator: post(() => list(CreditPlan))<[query: CreditQuery]>('/misc/kredivo'),
  getDanakiniSimulation: get(() => list(CreditPlan))<[amount: number]>('/misc/danakini?amount'),
  getVerifyMarketplaceAcquisition: get(() => MarketplaceAcquisition)<[order: string]>(
    '/misc/marketplace-acquisition/:order',
  ),
  reportCampaign: post(() => nothing)<
    [event: 'arrived' | 'clicked', report: { campaignId: string }]
  >('/:event', { service: 'notification' }),

  // Offered to code added by a build: the app itself uses none of these.
  newsletterSubscribe: post(() => nothing)<[subscriber: { email_address: string }]>(
    '/misc/newsletter',
  ),
};

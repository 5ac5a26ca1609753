import { get, post } from '@/http/define';
import { StampBalance, StampExchangePeriod, StampProgramDetail } from '@/types/membership';
import { anything, orEmpty } from '@/types/readers';
import { signedIn } from './options';

export const stamps = {
  getStampProgram: get(() => StampProgramDetail)('/stamps/program', { providesTags: ['offers'] }),
  getStampPeriod: get(() => orEmpty(StampExchangePeriod))('/stamps/period', {
    providesTags: ['offers'],
  }),
  getStampBalance: get(() => orEmpty(StampBalance))('/stamps/balance', {
    ...signedIn,
    providesTags: ['stamps'],
  }),
  turnVoucherIntoStamps: post(() => anything)<[voucher: { voucher_code: string }]>(
    '/stamps/voucher',
    {
      ...signedIn,
      invalidatesTags: ['stamps', 'vouchers'],
    },
  ),
};

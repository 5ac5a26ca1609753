import { get, post } from '@/http/define';
import { StampBalance, StampExchangePeriod, StampProgramDetail } from '@/types/membership';
import { anything, orEmpty } from '@/types/readers';
import { signedIn } from './options';

export const stamps = {
  getStampProgram: get(() => StampProgramDetail)('/stamps/program', { shows: ['offers'] }),
  getStampPeriod: get(() => StampExchangePeriod)('/stamps/period', { shows: ['offers'] }),
  getStampBalance: get(() => orEmpty(StampBalance))('/stamps/balance', {
    ...signedIn,
    shows: ['stamps'],
  }),
  turnVoucherIntoStamps: post(() => anything)<[voucher: { voucher_code: string }]>(
    '/stamps/voucher',
    {
      ...signedIn,
      changes: ['stamps', 'vouchers'],
    },
  ),
};

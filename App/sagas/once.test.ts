import type { Action } from 'redux';
import DigitalStampActions from '@/store/digistamp';
import OtpActions from '@/store/otp';
import type { RootState } from '@/store/records';
import VoucherActions from '@/store/voucher';
import type { SampleState } from '../../backend/state';
import { createCustomerStore, otp } from '../../scripts/test/customerStore';

const { backend, ask, signIn } = createCustomerStore();
const RINA = 1001;

test.each<[string, string, Action, (state: RootState) => unknown, (data: SampleState) => unknown]>([
  [
    'a deal is claimed',
    '/voucher/deals/claim',
    VoucherActions.claimDealsRequest(801, 'offline'),
    ({ voucher }) => voucher.successClaimDeals,
    ({ wallets }) => wallets[RINA]?.store.length,
  ],
  [
    'a voucher is turned into stamps',
    '/stamps/voucher',
    DigitalStampActions.exchangeVoucherToStampRequest({ voucher_code: 'STP-10' }),
    ({ digistamp }) => digistamp.dataExchangeVoucherToStamp,
    ({ customers }) => customers[RINA]?.stamps,
  ],
  [
    'points buy a voucher',
    '/otp/redeemVoucher/confirm',
    OtpActions.otpVerifyVoucherRequest({ voucher_code: 'V50', otp }),
    ({ otp: flow }) => flow.successValidate,
    ({ customers }) => customers[RINA]?.points.length,
  ],
])(
  '%s once, and the app knows it though the answer is lost',
  async (_, path, change, isTold, counted) => {
    await signIn('rina@example.test');
    await ask(
      OtpActions.otpVoucherRequest({ voucherCode: 'V50' }),
      ({ otp: flow }) => flow.successVoucher,
    );
    const before = counted(await backend.data());
    await backend.lose(`/api/domvela${path}`);
    await ask(change, isTold);
    expect(counted(await backend.data())).not.toBe(before);
    const sent = (await backend.requests()).filter((request) => request.path.endsWith(path));
    expect(sent).toHaveLength(1);
  },
);

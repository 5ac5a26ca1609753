import type { Action } from 'redux';
import { purposeOf } from '@/components/account/otp/flows';
import { eventType, saveUserAttributes, trackMixpanel } from '@/library/analytics';
import { NumberWithCommas } from '@/library/format';
import AuthActions from '@/store/auth';
import { holds } from '@/store/otpFlows';
import type { RootState } from '@/store/records';
import UserActions from '@/store/user';

/** Records what a right code has done, and says what the store should do about it. */
export function followUp(otp: RootState['otp']): Action[] {
  const { dataTemp } = otp;
  const changed = typeof dataTemp === 'string' ? dataTemp : '';
  const purpose = purposeOf(otp);
  switch (purpose) {
    case 'changePhone':
      trackMixpanel(eventType.UPDATE_PHONE_NUMBER, { 'Phone Number': changed });
      saveUserAttributes(changed);
      return [];
    case 'changeEmail':
      trackMixpanel(eventType.UPDATE_EMAIL, { Email: changed });
      saveUserAttributes(changed);
      return [];
    case 'stampExchange':
      trackMixpanel(eventType.DS_SUCCESS_EXCHANGE);
      if (holds(dataTemp, 'stamp')) saveUserAttributes(dataTemp);
      return [];
    case 'redeemVoucher':
    case 'redeemVoucherOnline': {
      const nominal = holds(dataTemp, 'nominal') ? dataTemp.nominal : undefined;
      trackMixpanel(eventType.BERHASIL_REDEEM_POINT, {
        Nominal: `Rp. ${NumberWithCommas(nominal ?? 0)}`,
      });
      return [
        purpose === 'redeemVoucher'
          ? UserActions.userVoucherRequest()
          : UserActions.userOnlineVoucherRequest(),
        UserActions.userMemberRequest(),
      ];
    }
    case 'deleteAccount':
      return [AuthActions.authLogout()];
    default:
      return [];
  }
}

import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { NumberWithCommas, voucherWorth } from '@/basics/format';
import { useCodeRequest } from '@/components/account/otp/useCodeRequest';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import { useLastValue } from '@/kit/page/useLastValue';
import { useFlag } from '@/platform/featureFlags';
import { eventType, trackMixpanel } from '@/shop/analytics';
import OtpActions from '@/store/otp';
import { colors } from '@/theme';
import type { OtpPurpose } from '@/types/otp';
import type { RedeemableVoucher } from '@/types/voucher';

interface Props {
  /** The voucher to redeem points for; null closes the dialog. */
  voucher: RedeemableVoucher | null;
  onClose: () => void;
  /** Called with the reason if no code could be sent. */
  onMessage: (text: string) => void;
}

/** Lets the member choose where to use the voucher, and requests the code that confirms it. */
export default function RedeemModal({ voucher, onClose, onMessage }: Props) {
  const navigation = useNavigation();
  const hidesOnline = useFlag('hideVoucherOnlineRedeem');
  const code = useCodeRequest();
  /** What the code that was just sent is for. */
  const [purpose, setPurpose] = useState<OtpPurpose>();

  const answerHandler =
    (sentPurpose: OtpPurpose, failureEvent: string) => (failure: string | null) => {
      onClose();
      if (failure === null) return setPurpose(sentPurpose);
      onMessage(failure);
      trackMixpanel(failureEvent, { Reason: failure });
    };

  const { voucherid = '', amount = 0, tradepoint = 0 } = useLastValue(voucher) ?? {};
  const redeemOnline = () => {
    const request = { point_redeem: tradepoint, nominal: amount, skip_cart: true } as const;
    code.ask(
      (callback) => OtpActions.otpVoucherRedeemOnlineRequest(request, callback),
      answerHandler('redeemVoucherOnline', eventType.GAGAL_REDEEM_VOUCHER_ONLINE),
    );
    trackMixpanel(eventType.REDEEM_VOUCHER_ONLINE);
  };
  const redeemInStore = () => {
    const request = { voucherCode: voucherid, nominal: amount };
    code.ask(
      (callback) => OtpActions.otpVoucherRequest(request, callback),
      answerHandler('redeemVoucher', eventType.GAGAL_REDEEM_VOUCHER_OFFLINE),
    );
    trackMixpanel(eventType.REDEEM_VOUCHER_STORE);
  };
  const leave = () => {
    code.forget();
    onClose();
  };
  const goBack = () => {
    leave();
    trackMixpanel(eventType.REDEEM_VOUCHER_KEMBALI);
  };
  const enterCode = () => {
    setPurpose(undefined);
    navigation.navigate('ValidateOtp', { purpose });
    trackMixpanel(eventType.LANJUTKAN_REDEEM_POINT);
  };

  const onlineButton = {
    text: 'Redeem Voucher Online',
    buttonPrimary: true,
    onPress: redeemOnline,
  };
  return (
    <>
      <AlertModal
        modalVisible={voucher !== null}
        isLoading={code.isSending}
        title="Voucher yang akan Anda redeem senilai"
        message={`${voucherWorth(amount)}\nDitukar ${NumberWithCommas(tradepoint)} Point`}
        messageStyle={{ color: colors.domvelaBlue, fontSize: 16, lineHeight: 24 }}
        onDismiss={leave}
        buttons={[
          ...(hidesOnline ? [] : [onlineButton]),
          { text: 'Redeem Voucher Store', buttonPrimary: true, onPress: redeemInStore },
          { text: 'Kembali', onPress: goBack },
        ]}
      />
      <AlertModal
        modalVisible={purpose !== undefined}
        imageName={ImageName.PROFILE}
        title="Berhasil mengirimkan verifikasi OTP ke handphone Anda."
        onDismiss={enterCode}
        buttons={[{ text: 'Lanjutkan', onPress: enterCode }]}
      />
    </>
  );
}

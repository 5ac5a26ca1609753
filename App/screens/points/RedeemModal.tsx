import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import AlertModal, { ImageName } from '@/components/kit/modal/AlertModal';
import { eventType, trackMixpanel } from '@/library/analytics';
import { NumberWithCommas } from '@/library/format';
import { CONNECTION_FAILURE } from '@/library/http/outcome';
import { useFlag } from '@/platform/featureFlags';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OtpActions from '@/store/otp';
import { colors } from '@/theme';
import type { RedeemableVoucher } from '@/types/voucher';

interface Props {
  /** The voucher to buy; null closes the card. */
  voucher: RedeemableVoucher | null;
  onClose: () => void;
  /** Gets the text of a refusal. */
  onMessage: (text: string) => void;
}

/** Lets the member choose where the voucher will be used, and has the code for it sent. */
export default function RedeemModal({ voucher, onClose, onMessage }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const hidesOnline = useFlag('hideVoucherOnlineRedeem');
  const { fetchingVoucher, successVoucher, err } = useAppSelector(({ otp }) => otp);
  const [asked, setAsked] = useState<'online' | 'store' | null>(null);
  const [isSent, setIsSent] = useState(false);

  // The code screen sends codes as well: only the answer to an own request counts.
  const answered = useEffectEvent(() => {
    setAsked(null);
    onClose();
    if (successVoucher) return setIsSent(true);
    const reason = err ?? CONNECTION_FAILURE;
    onMessage(reason);
    const event =
      asked === 'online'
        ? eventType.GAGAL_REDEEM_VOUCHER_ONLINE
        : eventType.GAGAL_REDEEM_VOUCHER_OFFLINE;
    trackMixpanel(event, { Reason: reason });
  });
  const isAnswered = asked !== null && !fetchingVoucher;
  useEffect(() => {
    if (isAnswered) answered();
  }, [isAnswered]);

  // The card still shows it while it goes.
  const [shown, setShown] = useState(voucher);
  if (voucher && voucher !== shown) setShown(voucher);
  const { voucherid = '', amount = 0, tradepoint = 0 } = shown ?? {};
  const redeemOnline = () => {
    setAsked('online');
    dispatch(
      OtpActions.otpVoucherRedeemOnlineRequest({
        point_redeem: tradepoint,
        nominal: amount,
        skip_cart: true,
      }),
    );
    trackMixpanel(eventType.REDEEM_VOUCHER_ONLINE);
  };
  const redeemInStore = () => {
    setAsked('store');
    dispatch(OtpActions.otpVoucherRequest({ voucherCode: voucherid, nominal: amount }));
    trackMixpanel(eventType.REDEEM_VOUCHER_STORE);
  };
  const goBack = () => {
    if (asked) return;
    onClose();
    trackMixpanel(eventType.REDEEM_VOUCHER_KEMBALI);
  };
  const enterCode = () => {
    setIsSent(false);
    navigation.navigate('ValidateOtp');
    trackMixpanel(eventType.LANJUTKAN_REDEEM_POINT);
  };

  const online = { text: 'Redeem Voucher Online', buttonPrimary: true, onPress: redeemOnline };
  return (
    <>
      <AlertModal
        modalVisible={voucher !== null}
        isLoading={asked !== null}
        title="Voucher yang akan Anda redeem senilai"
        message={`Rp. ${NumberWithCommas(amount)}\nDitukar ${NumberWithCommas(tradepoint)} Point`}
        messageStyle={{ color: colors.domvelaBlue, fontSize: 16, lineHeight: 24 }}
        onDismiss={asked ? undefined : onClose}
        buttons={[
          ...(hidesOnline ? [] : [online]),
          { text: 'Redeem Voucher Store', buttonPrimary: true, onPress: redeemInStore },
          { text: 'Kembali', onPress: goBack },
        ]}
      />
      <AlertModal
        modalVisible={isSent}
        imageName={ImageName.PROFILE}
        title="Berhasil mengirimkan verifikasi OTP ke handphone Anda."
        onDismiss={enterCode}
        buttons={[{ text: 'Lanjutkan', onPress: enterCode }]}
      />
    </>
  );
}

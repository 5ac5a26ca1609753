import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useCodeRequest } from '@/components/account/otp/useCodeRequest';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { useAppSelector } from '@/store/hooks';
import OtpActions from '@/store/otp';
import type { StampExchangeProduct } from '@/types/membership';
import type { Id } from '@/types/readers';
import { exchangeOrder } from './exchangeOrder';

interface Props {
  open: boolean;
  onClose: () => void;
  /** The id of the stamp programme. */
  program: Id;
  amount: number;
  product?: StampExchangeProduct;
}

/** Asks the member to agree to the exchange, then requests the code that confirms it. */
export default function ExchangeModal({ open, onClose, program, amount, product }: Props) {
  const navigation = useNavigation();
  const cartId = useAppSelector(({ cart }) => cart.data?.minicart_id ?? null);
  const code = useCodeRequest();
  const [error, setError] = useState('');

  const track = (action: string) =>
    trackMixpanel(eventType.DS_CONFIRM_EXCHANGE, { 'Stamp Amount': amount, action });

  const handleAnswer = (failure: string | null) => {
    setError(failure ?? '');
    if (failure) return;
    onClose();
    if (navigation.isFocused()) navigation.navigate('ValidateOtp', { purpose: 'stampExchange' });
  };
  const agree = () => {
    if (!product) return;
    track('Setuju');
    code.ask(async (callback) => {
      const order = await exchangeOrder({ program, amount, product, cartId });
      return OtpActions.otpStampExchangeRequest(order, undefined, callback);
    }, handleAnswer);
  };
  const cancel = () => {
    code.forget();
    setError('');
    onClose();
    track('Batalkan');
  };
  return (
    <AlertModal
      modalVisible={open}
      isLoading={code.isSending}
      imageName={ImageName.STAMP_EXCHANGE}
      title={`${amount} Stamps`}
      message="akan digunakan untuk penukaran produk. Anda ingin melanjutkan?"
      error={error}
      buttons={[
        { text: 'Setuju', buttonPrimary: true, onPress: agree },
        { text: 'Batalkan', onPress: cancel },
      ]}
    />
  );
}

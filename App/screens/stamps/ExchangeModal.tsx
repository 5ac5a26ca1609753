import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import AlertModal, { ImageName } from '@/components/kit/modal/AlertModal';
import { eventType, trackMixpanel } from '@/library/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OtpActions from '@/store/otp';
import type { StampExchangeProduct } from '@/types/membership';
import type { Id } from '@/types/readers';
import { exchangeOrder } from './exchangeOrder';

interface Props {
  open: boolean;
  onClose: () => void;
  /** The number that the programme has. */
  program: Id;
  amount: number;
  product?: StampExchangeProduct;
}

/** Has the code sent that gives a product for stamps, once the member has agreed. */
export default function ExchangeModal({ open, onClose, program, amount, product }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const cartId = useAppSelector(({ cart }) => cart.data?.minicart_id ?? null);
  const [isAsking, setIsAsking] = useState(false);
  const [error, setError] = useState('');

  const track = (action: string) =>
    trackMixpanel(eventType.DS_CONFIRM_EXCHANGE, { 'Stamp Amount': amount, action });

  const answered = (failure: string | null) => {
    setIsAsking(false);
    setError(failure ?? '');
    if (failure) return;
    onClose();
    if (navigation.isFocused()) navigation.navigate('ValidateOtp');
  };
  const agree = async () => {
    if (!product) return;
    setIsAsking(true);
    track('Setuju');
    const order = await exchangeOrder({ program, amount, product, cartId });
    dispatch(OtpActions.otpStampExchangeRequest(order, undefined, answered));
  };
  const cancel = () => {
    if (isAsking) return;
    setError('');
    onClose();
    track('Batalkan');
  };
  return (
    <AlertModal
      modalVisible={open}
      isLoading={isAsking}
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

import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import { NumberWithCommas } from '@/basics/format';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import type { Messages } from '@/kit/page/useMessages';
import type { StackParams } from '@/navigation/params';
import DigitalStampActions from '@/store/digistamp';
import { useAppDispatch } from '@/store/hooks';
import type { OnlineVoucher } from '@/types/voucher';

const DONE = 'Voucher berhasil ditukar dengan Domvela Stamp Rewards';

interface Props {
  voucher: OnlineVoucher;
  open: boolean;
  onClose: () => void;
  messages: Messages;
}

/** Turns a voucher into stamps, once the customer has agreed. */
export default function StampsForVoucher({
  voucher,
  open,
  onClose,
  messages: { tell, isHere },
}: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<StackNavigationProp<StackParams>>();
  const [isAsking, setIsAsking] = useState(false);
  const [error, setError] = useState('');
  const [isDone, setIsDone] = useState(false);
  const isOpen = useRef(open);
  useEffect(() => {
    isOpen.current = open;
  }, [open]);
  const { voucher_code, voucher_amount, total_stamp = 0 } = voucher;

  const answered = (failure: string | null) => {
    setIsAsking(false);
    if (failure && isOpen.current && isHere()) return setError(failure);
    onClose();
    if (failure) tell(failure, 'error');
    else if (isHere()) setIsDone(true);
    else tell(DONE);
  };
  const exchange = () => {
    setIsAsking(true);
    setError('');
    dispatch(DigitalStampActions.exchangeVoucherToStampRequest({ voucher_code }, answered));
  };
  return (
    <>
      <AlertModal
        modalVisible={open}
        isLoading={isAsking}
        imageName={ImageName.VOUCHER_TO_STAMP}
        message={`Dana sebesar Rp.${NumberWithCommas(voucher_amount)} akan ditukarkan menjadi ${total_stamp} Domvela Stamp Rewards`}
        error={error}
        onDismiss={isAsking ? onClose : undefined}
        buttons={[
          { text: 'Setuju', buttonPrimary: true, onPress: exchange },
          // Closing doesn't stop the exchange: a message tells how it ended.
          { text: isAsking ? 'Tutup' : 'Batalkan', onPress: onClose },
        ]}
      />
      <AlertModal
        modalVisible={isDone}
        imageName={ImageName.STAMPS_RECEIVED}
        title={DONE}
        buttons={[
          {
            text: 'Cek Sekarang',
            buttonPrimary: true,
            // Going back must not lead to the spent voucher.
            onPress: () => navigation.replace('DigitalStamps'),
          },
        ]}
      />
    </>
  );
}

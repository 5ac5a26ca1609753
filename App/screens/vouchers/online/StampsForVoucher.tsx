import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useState } from 'react';
import { NumberWithCommas } from '@/basics/format';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import { useHere } from '@/kit/page/useHere';
import type { Messages } from '@/kit/page/useMessages';
import type { StackParams } from '@/navigation/params';
import DigitalStampActions from '@/store/digistamp';
import { useChange } from '@/store/useChange';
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
  messages: { tell, tellIfGone },
}: Props) {
  const navigation = useNavigation<StackNavigationProp<StackParams>>();
  const { isSending, send } = useChange(DigitalStampActions.exchangeVoucherToStampRequest);
  const [error, setError] = useState('');
  const [isDone, setIsDone] = useState(false);
  const { isHere: isStillOpen } = useHere(open);
  const { voucher_code, voucher_amount, total_stamp = 0 } = voucher;

  const close = () => {
    setError('');
    onClose();
  };
  const exchange = () => {
    setError('');
    send({ voucher_code }, (failure) => {
      if (failure && isStillOpen()) return setError(failure);
      onClose();
      if (failure) return tell(failure, 'error');
      setIsDone(true);
      tellIfGone(DONE);
    });
  };

  return (
    <>
      <AlertModal
        modalVisible={open}
        isLoading={isSending}
        imageName={ImageName.VOUCHER_TO_STAMP}
        message={`Dana sebesar Rp.${NumberWithCommas(voucher_amount)} akan ditukarkan menjadi ${total_stamp} Domvela Stamp Rewards`}
        error={error}
        onDismiss={isSending ? close : undefined}
        buttons={[
          { text: 'Setuju', buttonPrimary: true, onPress: exchange },
          // Closing doesn't stop the exchange: a message tells how it ended.
          { text: isSending ? 'Tutup' : 'Batalkan', onPress: close },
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

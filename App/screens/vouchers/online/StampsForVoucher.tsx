import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useState } from 'react';
import AlertModal, { ImageName } from '@/components/kit/modal/AlertModal';
import { NumberWithCommas } from '@/library/format';
import { failureOf } from '@/library/http/outcome';
import { requests } from '@/library/http/requests';
import { useRequest } from '@/library/http/useRequest';
import type { StackParams } from '@/navigation/params';
import { useAppDispatch } from '@/store/hooks';
import UserActions from '@/store/user';
import type { OnlineVoucher } from '@/types/voucher';

interface Props {
  voucher: OnlineVoucher;
  open: boolean;
  onClose: () => void;
}

/** Turns a voucher into stamps, once the customer has agreed. */
export default function StampsForVoucher({ voucher, open, onClose }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<StackNavigationProp<StackParams>>();
  const { fetching, error, ask } = useRequest(requests.turnVoucherIntoStamps);
  const [isDone, setIsDone] = useState(false);
  const { voucher_code, voucher_amount, total_stamp = 0 } = voucher;

  const exchange = async () => {
    if (failureOf(await ask({ voucher_code }))) return;
    setIsDone(true);
    onClose();
    dispatch(UserActions.userOnlineVoucherRequest());
  };
  return (
    <>
      <AlertModal
        modalVisible={open}
        isLoading={fetching}
        imageName={ImageName.VOUCHER_TO_STAMP}
        message={`Dana sebesar Rp.${NumberWithCommas(voucher_amount)} akan ditukarkan menjadi ${total_stamp} Domvela Stamp Rewards`}
        error={error}
        buttons={[
          { text: 'Setuju', buttonPrimary: true, onPress: exchange },
          { text: 'Batalkan', onPress: () => !fetching && onClose() },
        ]}
      />
      <AlertModal
        modalVisible={isDone}
        imageName={ImageName.STAMPS_RECEIVED}
        title="Voucher berhasil ditukar dengan Domvela Stamp Rewards"
        buttons={[
          {
            text: 'Cek Sekarang',
            buttonPrimary: true,
            // The spent voucher is no place to come back to.
            onPress: () => navigation.replace('DigitalStamps'),
          },
        ]}
      />
    </>
  );
}

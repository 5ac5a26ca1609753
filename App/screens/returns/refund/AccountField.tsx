import { View } from 'react-native';
import Button from '@/components/kit/controls/Button';
import { UpperCase } from '@/library/format';
import { Navigate } from '@/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import VoucherActions from '@/store/voucher';
import type { BankAccount } from '@/types/voucher';
import SheetField from '../SheetField';
import MissingChoices from './MissingChoices';

interface Props {
  account?: BankAccount;
  onChoose: (account: BankAccount) => void;
}

const NEW = 'Tambah rekening baru';

const nameOf = ({ account_number, account_name }: BankAccount) =>
  `${account_number} - ${UpperCase(account_name)}`;

const addAccount = () => Navigate('AddEditBankAccount');

/** The field for the bank account that gets the money. */
export default function AccountField({ account, onChoose }: Props) {
  const dispatch = useAppDispatch();
  const { bankAccount, fetchingBankAccount, errBankAccount } = useAppSelector(
    (state) => state.voucher,
  );
  if (!account && (fetchingBankAccount || errBankAccount))
    return (
      <MissingChoices
        isLoading={fetchingBankAccount}
        onRetry={() => dispatch(VoucherActions.userBankAccountRequest())}
      />
    );
  return (
    <View>
      {account && (
        <SheetField
          label="Rekening tujuan"
          title="Pilih Akun Rekening"
          value={nameOf(account)}
          choices={[...bankAccount, null]}
          keyOf={(choice) => choice?.customer_rekening_id ?? NEW}
          nameOf={(choice) => (choice ? nameOf(choice) : NEW)}
          onChoose={(choice) => (choice ? onChoose(choice) : addAccount())}
        />
      )}
      <Button kind="text" title={account ? 'Tambah nomor rekening' : NEW} onPress={addAccount} />
    </View>
  );
}

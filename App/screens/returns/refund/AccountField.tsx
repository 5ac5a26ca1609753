import { View } from 'react-native';
import { UpperCase } from '@/basics/format';
import Button from '@/kit/controls/Button';
import FieldButton from '@/kit/controls/FieldButton';
import LabeledField from '@/kit/controls/LabeledField';
import { useHasMounted } from '@/kit/loading/useHasMounted';
import { Navigate } from '@/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import VoucherActions from '@/store/voucher';
import { SecondaryText } from '@/theme';
import type { BankAccount } from '@/types/voucher';
import SheetField from '../SheetField';
import FieldFallback from './FieldFallback';

interface Props {
  account?: BankAccount;
  disabled: boolean;
  onChoose: (account: BankAccount) => void;
  /** The shopper goes to add an account. */
  onAdd: () => void;
}

const LABEL = 'Rekening tujuan';
const NEW = 'Tambah rekening baru';

const nameOf = ({ account_number, account_name }: BankAccount) =>
  `${account_number} - ${UpperCase(account_name)}`;

/** The field for the bank account that gets the money. It keeps its height while loading. */
export default function AccountField({ account, disabled, onChoose, onAdd }: Props) {
  const dispatch = useAppDispatch();
  const { bankAccount, fetchingBankAccount, errBankAccount } = useAppSelector(
    (state) => state.voucher,
  );
  const addAccount = () => {
    onAdd();
    Navigate('AddEditBankAccount');
  };
  // The page requests the accounts once it has mounted.
  const areRequested = useHasMounted();
  const isLoading = fetchingBankAccount || !areRequested;
  const isMissing = isLoading || Boolean(errBankAccount);
  return (
    <View>
      {account ? (
        <SheetField
          label={LABEL}
          disabled={disabled}
          title="Pilih Akun Rekening"
          size={50}
          value={nameOf(account)}
          choices={[...bankAccount, null]}
          keyOf={(choice) => choice?.customer_rekening_id ?? NEW}
          nameOf={(choice) => (choice ? nameOf(choice) : NEW)}
          onChoose={(choice) => (choice ? onChoose(choice) : addAccount())}
        />
      ) : isMissing ? (
        <FieldFallback
          label={LABEL}
          isLoading={isLoading}
          onRetry={() => dispatch(VoucherActions.userBankAccountRequest())}
        />
      ) : (
        <LabeledField label={LABEL} isSaid>
          <FieldButton disabled>
            <SecondaryText>Belum ada rekening</SecondaryText>
          </FieldButton>
        </LabeledField>
      )}
      <Button
        kind="text"
        disabled={disabled}
        title={account || isMissing ? 'Tambah nomor rekening' : NEW}
        onPress={addAccount}
      />
    </View>
  );
}

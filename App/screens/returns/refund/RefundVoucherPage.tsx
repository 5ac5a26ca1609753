import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { rupiah } from '@/basics/format';
import { isSame } from '@/basics/isSame';
import HeaderComponent from '@/components/header/HeaderComponent';
import { leave } from '@/components/header/leave';
import EmptyVoucher from '@/components/voucher/EmptyVoucher';
import { useHeldVoucher } from '@/components/voucher/useHeldVoucher';
import Button from '@/kit/controls/Button';
import LabeledCheckBox from '@/kit/controls/LabeledCheckBox';
import TextField from '@/kit/controls/TextField';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import Note from '@/kit/text/Note';
import type { ScreenProps } from '@/navigation/params';
import { customerOf } from '@/store/customer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Callback } from '@/store/storeRecord';
import { useChange } from '@/store/useChange';
import VoucherActions from '@/store/voucher';
import { ErrorText, space } from '@/theme';
import type { BankAccount, OnlineVoucher, RefundSubmission } from '@/types/voucher';
import AccountField from './AccountField';
import RefundVoucherFinish from './RefundVoucherFinish';

interface Choice {
  account?: BankAccount;
  hasAgreed?: boolean;
  /** Set once the shopper has gone to add an account: the newest that isn't among these gets it. */
  formerAccounts?: BankAccount[];
}

/** Pays a refund voucher out to one of the customer's bank accounts. */
export default function RefundVoucherPage({ navigation, route }: ScreenProps<'RefundVoucherPage'>) {
  const { voucher } = useHeldVoucher(route.params?.data);
  const dispatch = useAppDispatch();
  const accounts = useAppSelector((state) => state.voucher.bankAccount);
  const email = useAppSelector((state) => customerOf(state)?.email ?? '');
  const [password, setPassword] = useState('');
  /**
   * The account that the shopper has chosen or ticked. If it is gone and another one takes its
   * place, that one has no tick.
   */
  const [choice, setChoice] = useState<Choice>({});
  const [paidTo, setPaidTo] = useState<BankAccount>();
  const account =
    accounts.findLast((each) => choice.formerAccounts?.every((one) => !isSame(one, each))) ??
    accounts.find((each) => isSame(each, choice.account)) ??
    accounts[0];
  const hasAgreed = Boolean(choice.hasAgreed) && isSame(account, choice.account);
  const { tellIfGone } = useMessages(account && `Pencairan ke rekening ${account.account_number}`);

  const { isSending, failure, send, refuse, clearFailure } = useChange(
    (refund: RefundSubmission, end: Callback) =>
      VoucherActions.submitRefundRequest(refund, voucher?.is_dc_voucher, end),
  );

  useEffect(() => {
    dispatch(VoucherActions.bankDataRequest());
    dispatch(VoucherActions.userBankAccountRequest());
  }, [dispatch]);

  const cashOut = ({ voucher_code, is_dc_voucher }: OnlineVoucher) => {
    if (!account) return refuse('Mohon isi data rekening anda');
    const refund = {
      voucherCode: voucher_code,
      password,
      termsFlag: hasAgreed,
      ...(is_dc_voucher && { email }),
      accountName: account.account_name,
      accountNumber: account.account_number,
      accountId: account.customer_rekening_id,
      phone: account.phone,
    };
    send(refund, (failure) => {
      if (failure === null) setPaidTo(account);
      tellIfGone(failure ?? 'Permohonan Anda telah terkirim');
    });
  };

  const header = <HeaderComponent back navigation={navigation} />;
  if (!voucher)
    return (
      <Page header={header}>
        <EmptyVoucher />
      </Page>
    );
  if (paidTo || (voucher.is_refunded && !isSending))
    return (
      <RefundVoucherFinish
        account={paidTo}
        amount={voucher.voucher_amount}
        navigation={navigation}
      />
    );
  return (
    <Page
      scroll
      style={styles.body}
      header={header}
      footer={
        <>
          {!!failure && <ErrorText role="alert">{failure}</ErrorText>}
          <View style={styles.buttons}>
            <Button
              fullWidth
              kind="outlined"
              title="Batalkan"
              onPress={() => leave(navigation)}
              style={styles.button}
            />
            <Button
              fullWidth
              title="Cairkan"
              busy={isSending}
              disabled={!password || !hasAgreed}
              onPress={() => cashOut(voucher)}
              style={styles.button}
            />
          </View>
        </>
      }
    >
      <Note>
        Permohonan penarikan dana Anda akan kami proses dalam 1x24 jam hari kerja. Anda akan
        mendapatkan email konfirmasi ketika dana sudah ditransfer. Terima kasih
      </Note>
      <TextField
        label="Total Pengembalian"
        editable={false}
        value={rupiah(voucher.voucher_amount)}
      />
      <AccountField
        account={account}
        disabled={isSending}
        onChoose={(chosenAccount) => {
          setChoice({ account: chosenAccount, hasAgreed });
          clearFailure();
        }}
        onAdd={() => {
          // Without the tick: the former account shows until the list has the new one.
          setChoice({ account, formerAccounts: accounts });
          clearFailure();
        }}
      />
      <TextField
        secure
        label="Kata Sandi Domvela"
        autoComplete="current-password"
        value={password}
        onChangeText={(text) => {
          setPassword(text);
          clearFailure();
        }}
      />
      <LabeledCheckBox
        selected={hasAgreed}
        text="Data yang saya masukkan sudah sesuai dan benar"
        onPress={() => setChoice({ account, hasAgreed: !hasAgreed })}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
  buttons: { flexDirection: 'row', gap: space.md },
  button: { flex: 1 },
});

import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { rupiah } from '@/basics/format';
import HeaderComponent from '@/components/header/HeaderComponent';
import { leave } from '@/components/header/leave';
import EmptyVoucher from '@/components/voucher/EmptyVoucher';
import Button from '@/kit/controls/Button';
import LabeledCheckBox from '@/kit/controls/LabeledCheckBox';
import TextField from '@/kit/controls/TextField';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { customerOf } from '@/store/customer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Callback } from '@/store/storeRecord';
import { useWrite } from '@/store/useWrite';
import VoucherActions from '@/store/voucher';
import { ErrorText, space } from '@/theme';
import { type Id, isSameId } from '@/types/readers';
import type { BankAccount, OnlineVoucher, RefundSubmission } from '@/types/voucher';
import InfoNote from '../InfoNote';
import AccountField from './AccountField';
import RefundVoucherFinish from './RefundVoucherFinish';

/** Pays a refund voucher out to one of the customer's bank accounts. */
export default function RefundVoucherPage({ navigation, route }: ScreenProps<'RefundVoucherPage'>) {
  const voucher = route.params?.data;
  const dispatch = useAppDispatch();
  const accounts = useAppSelector((state) => state.voucher.bankAccount);
  const email = useAppSelector((state) => customerOf(state)?.email ?? '');
  const [chosen, setChosen] = useState<Id>();
  const [password, setPassword] = useState('');
  const [hasAgreed, setHasAgreed] = useState(false);
  const [paidTo, setPaidTo] = useState<BankAccount>();
  const account =
    accounts.find(({ customer_rekening_id }) => isSameId(customer_rekening_id, chosen)) ??
    accounts[0];
  const { tellIfGone } = useMessages(account && `Pencairan ke rekening ${account.account_number}`);

  const { isSending, failure, write, refuse, forgive } = useWrite(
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
    write(refund, (found) => {
      if (found === null) setPaidTo(account);
      tellIfGone(found ?? 'Permohonan Anda telah terkirim');
    });
  };

  const header = <HeaderComponent back pageName="Pencairan Dana" navigation={navigation} />;
  if (!voucher)
    return (
      <Page header={header}>
        <EmptyVoucher />
      </Page>
    );
  if (paidTo)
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
      <InfoNote text="Permohonan penarikan dana Anda akan kami proses dalam 1x24 jam hari kerja. Anda akan mendapatkan email konfirmasi ketika dana sudah ditransfer. Terima kasih" />
      <TextField
        label="Total Pengembalian"
        editable={false}
        value={rupiah(voucher.voucher_amount)}
      />
      <AccountField
        account={account}
        onChoose={({ customer_rekening_id }) => {
          setChosen(customer_rekening_id);
          forgive();
        }}
      />
      <TextField
        secure
        label="Kata Sandi Domvela"
        autoComplete="current-password"
        value={password}
        onChangeText={setPassword}
      />
      <LabeledCheckBox
        selected={hasAgreed}
        text="Data yang saya masukkan sudah sesuai dan benar"
        onPress={() => setHasAgreed(!hasAgreed)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
  buttons: { flexDirection: 'row', gap: space.md },
  button: { flex: 1 },
});

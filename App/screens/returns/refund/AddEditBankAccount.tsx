import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CODE_LENGTH } from '@/components/account/otp/CodeField';
import { useCountdown } from '@/components/account/otp/useCountdown';
import HeaderComponent from '@/components/header/HeaderComponent';
import { leave } from '@/components/header/leave';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import { showToast } from '@/kit/toast/toasts';
import type { ScreenProps } from '@/navigation/params';
import { customerOf } from '@/store/customer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useChange } from '@/store/useChange';
import VoucherActions from '@/store/voucher';
import { ErrorText, PrimaryText, PrimaryTextBold, space } from '@/theme';
import InfoNote from '../InfoNote';
import SheetField from '../SheetField';
import FieldFallback from './FieldFallback';

/** Seconds until another code can be sent. */
const PAUSE = 120;

/** Registers a bank account for refunds; a code to the customer's phone confirms it. */
export default function AddEditBankAccount({ navigation }: ScreenProps<'AddEditBankAccount'>) {
  const dispatch = useAppDispatch();
  const phone = useAppSelector((state) => customerOf(state)?.phone ?? '');
  const { bankData, fetchingBankData } = useAppSelector((state) => state.voucher);
  const [form, setForm] = useState({ name: '', number: '', branch: '', otp: '', password: '' });
  const [bic, setBic] = useState('');
  const code = useChange(VoucherActions.refundOtpRequest);
  const saving = useChange(VoucherActions.addBankAccountRequest);
  const countdown = useCountdown(PAUSE, false);
  const subject = `Rekening ${form.number}`;
  const { tellIfGone } = useMessages(subject);
  const bank = bankData.find((each) => each.bic === bic) ?? bankData[0];
  const isComplete = bank && phone && Object.values(form).every(Boolean);

  const fieldOf = (name: keyof typeof form) => ({
    value: form[name],
    onChangeText: (text: string) => {
      setForm((before) => ({ ...before, [name]: text }));
      saving.clearFailure();
    },
  });

  const sendCode = () => {
    fieldOf('otp').onChangeText('');
    code.send({ phone }, (failure) => {
      if (failure === null) countdown.restart();
    });
  };

  const save = () => {
    if (!bank) return;
    const account = {
      account_name: form.name,
      account_number: form.number,
      branch_name: form.branch,
      phone,
      bic: bank.bic,
      otp: form.otp,
      password: form.password,
    };
    saving.send(account, (failure) => {
      if (failure !== null) return tellIfGone(failure);
      // A toast, because the page below shows another account until its list has loaded.
      showToast('Nomor rekening Anda telah ditambahkan', subject);
      saving.next(() => leave(navigation));
    });
  };

  return (
    <Page
      scroll
      style={styles.body}
      header={<HeaderComponent back navigation={navigation} />}
      footer={
        <>
          {!!saving.failure && <ErrorText role="alert">{saving.failure}</ErrorText>}
          <Button
            fullWidth
            title="Tambah Nomor Rekening"
            busy={saving.isSending}
            disabled={!isComplete || code.isSending || saving.state === 'done'}
            onPress={save}
          />
          <Button fullWidth kind="outlined" title="Batalkan" onPress={() => leave(navigation)} />
        </>
      }
    >
      <TextField label="Nama pemilik rekening" autoComplete="name" {...fieldOf('name')} />
      <TextField label="Nomor rekening" takes="digits" {...fieldOf('number')} />
      {bank ? (
        <SheetField
          label="Bank"
          title="Pilih Bank"
          size={75}
          value={bank.name}
          choices={bankData}
          keyOf={(choice) => choice.bic}
          nameOf={(choice) => choice.name}
          onChoose={(choice) => {
            setBic(choice.bic);
            saving.clearFailure();
          }}
        />
      ) : (
        <FieldFallback
          label="Bank"
          isLoading={fetchingBankData}
          onRetry={() => dispatch(VoucherActions.bankDataRequest())}
        />
      )}
      <TextField label="Nama cabang" {...fieldOf('branch')} />
      <TextField label="Nomor handphone" editable={false} value={phone} />
      {code.state === 'done' && (
        <InfoNote text="OTP berhasil dikirimkan, silahkan masukkan nomor OTP yang dikirimkan ke nomor handphone Anda" />
      )}
      <View style={styles.code}>
        <TextField
          label="Kode OTP"
          takes="digits"
          autoComplete="one-time-code"
          maxLength={CODE_LENGTH}
          error={code.failure}
          {...fieldOf('otp')}
          end={
            <Button
              small
              title="Kirim kode OTP"
              busy={code.isSending}
              disabled={!countdown.isOver || saving.isSending}
              onPress={sendCode}
            />
          }
        />
        {!countdown.isOver && (
          <PrimaryText style={styles.wait}>
            Tunggu <PrimaryTextBold style={styles.wait}>{countdown.left} detik</PrimaryTextBold>{' '}
            untuk mengirim ulang kode
          </PrimaryText>
        )}
      </View>
      <TextField
        secure
        label="Kata sandi Domvela"
        autoComplete="current-password"
        {...fieldOf('password')}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
  code: { gap: space.xs },
  wait: { fontSize: 12, lineHeight: 18 },
});

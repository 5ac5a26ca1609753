import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { contactOf } from '@/basics/contact';
import { CODE_LENGTH } from '@/components/account/otp/CodeField';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import AuthActions from '@/store/auth';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PrimaryText } from '@/theme';
import { useFields } from '../useFields';
import { checkContact, checkNewSecret } from './checks';

interface Props {
  contact: string;
  /** Gets the reason why the password wasn't changed, or null if it was. */
  onEnd: (failure: string | null, contact: string) => void;
}

export default function ForgottenPasswordForm({ contact, onEnd }: Props) {
  const dispatch = useAppDispatch();
  const { fetching, err, forgetPass } = useAppSelector(({ auth }) => auth);
  const forgetError = () => {
    if (err) dispatch(AuthActions.authResetStatus());
  };
  const account = useFields(
    { contact },
    (values) => ({ contact: checkContact(values.contact) }),
    forgetError,
  );
  const secret = useFields({ otp: '', password: '' }, checkNewSecret, forgetError);
  const [wasResent, setWasResent] = useState(false);

  const askForCode = () =>
    account.submit((filled) =>
      dispatch(AuthActions.authForgotPasswordRequest({ email: contactOf(filled.contact) })),
    );

  if (!forgetPass) {
    const contactField = account.field('contact');
    return (
      <>
        <PrimaryText style={styles.text}>
          Masukkan email atau nomor HP akun Anda. Kami kirim kode untuk membuat kata sandi baru.
        </PrimaryText>
        <TextField
          label="Email atau nomor HP"
          inputMode="email"
          autoComplete="username"
          enterKeyHint="send"
          // The code is for what was sent, so that must stay in the field.
          editable={!fetching}
          onSubmitEditing={askForCode}
          {...contactField}
          error={contactField.error ?? err}
        />
        <Button fullWidth title="Kirim kode" busy={fetching} onPress={askForCode} />
      </>
    );
  }

  const save = () =>
    secret.submit(({ otp, password }) =>
      dispatch(
        AuthActions.authResetPasswordRequest(
          {
            email: forgetPass.email,
            otp,
            newPassword: password,
            confirmPassword: password,
          },
          (failure) => onEnd(failure, account.values.contact),
        ),
      ),
    );
  const code = secret.field('otp');
  const resend = () => {
    setWasResent(true);
    code.onChangeText('');
    dispatch(AuthActions.authForgotPasswordRequest({ email: forgetPass.email }));
  };
  const isNewCode = wasResent && !fetching && !err;
  return (
    <>
      <PrimaryText role="status" style={styles.text}>
        {isNewCode ? 'Kode baru' : 'Kode'} sudah dikirim ke {forgetPass.sent_to}.
      </PrimaryText>
      <TextField
        label="Kode"
        takes="digits"
        autoComplete="one-time-code"
        maxLength={CODE_LENGTH}
        {...code}
        error={code.error ?? err}
      />
      <TextField
        secure
        label="Kata sandi baru"
        placeholder="Minimal 8 karakter"
        autoComplete="new-password"
        enterKeyHint="done"
        onSubmitEditing={save}
        {...secret.field('password')}
      />
      <Button fullWidth title="Simpan kata sandi" busy={fetching} onPress={save} />
      <Button kind="text" small title="Kirim ulang kode" disabled={fetching} onPress={resend} />
    </>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 14, lineHeight: 20 } });

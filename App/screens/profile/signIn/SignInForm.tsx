import { useRef } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { contactOf } from '@/basics/contact';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import AuthActions from '@/store/auth';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { space } from '@/theme';
import { useFields } from '../useFields';
import { checkSignIn } from './checks';

interface Props {
  /** The e-mail address or phone number to begin with. */
  contact: string;
  onForgotten: (contact: string) => void;
}

export default function SignInForm({ contact, onForgotten }: Props) {
  const dispatch = useAppDispatch();
  const { fetching, err } = useAppSelector(({ auth }) => auth);
  const password = useRef<TextInputInstance>(null);
  const { values, field, submit } = useFields({ contact, password: '' }, checkSignIn, () => {
    if (err) dispatch(AuthActions.authResetStatus());
  });
  const passwordField = field('password');

  const onSubmit = () =>
    submit((filled) =>
      dispatch(
        AuthActions.authRequest({ email: contactOf(filled.contact), password: filled.password }),
      ),
    );

  return (
    <>
      <TextField
        label="Email atau nomor HP"
        placeholder="nama@email.com atau 0812…"
        inputMode="email"
        autoComplete="username"
        enterKeyHint="next"
        submitBehavior="submit"
        onSubmitEditing={() => password.current?.focus()}
        {...field('contact')}
      />
      <TextField
        ref={password}
        secure
        label="Kata sandi"
        autoComplete="current-password"
        enterKeyHint="go"
        onSubmitEditing={onSubmit}
        {...passwordField}
        error={passwordField.error ?? err}
      />
      <Button
        kind="text"
        small
        title="Lupa kata sandi?"
        onPress={() => onForgotten(values.contact)}
        style={styles.forgotten}
      />
      <Button fullWidth title="Masuk" busy={fetching} onPress={onSubmit} />
    </>
  );
}

// Aligns the end of the button's text with that of the fields.
const styles = StyleSheet.create({ forgotten: { alignSelf: 'flex-end', marginRight: -space.sm } });

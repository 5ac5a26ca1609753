import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { contactOf } from '@/basics/contact';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import { usePersistedState } from '@/kit/page/persistedState';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OtpActions from '@/store/otp';
import RegisterActions from '@/store/register';
import { useFields } from '../useFields';
import { checkSignUp } from './checks';

const ACTION = 'register';

interface Props {
  /** Gets the e-mail address of the new account. */
  onFilled: (contact: string) => void;
}

export default function SignUpForm({ onFilled }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const email = useRef<TextInputInstance>(null);
  const phone = useRef<TextInputInstance>(null);
  const secret = useRef<TextInputInstance>(null);
  const [sentValues, setSentValues] = usePersistedState('sign-up', () => ({
    name: '',
    email: '',
    phone: '',
  }));
  // Shows why the sign-up failed if the shopper has left the code's page before the answer.
  const err = useAppSelector(({ register }) => register.err);
  const { field, submit } = useFields({ ...sentValues, password: '' }, checkSignUp, () => {
    if (err) dispatch(RegisterActions.registerReset());
  });
  const passwordField = field('password');

  /** The account is opened once its phone number is confirmed by a code. */
  const onSubmit = () =>
    submit(({ password, ...filledValues }) => {
      setSentValues(filledValues);
      const [first_name = '', ...otherNames] = filledValues.name.split(' ');
      const contact = {
        action: ACTION,
        first_name,
        last_name: otherNames.join(' '),
        email: contactOf(filledValues.email),
        phone: contactOf(filledValues.phone),
        password,
      };
      onFilled(contact.email);
      dispatch(
        OtpActions.otpChoicesRequest(
          { action: ACTION, verification_input: contact.phone },
          contact,
        ),
      );
      navigation.navigate('ValidateOption');
    });

  return (
    <>
      <TextField
        label="Nama lengkap"
        autoCapitalize="words"
        autoComplete="name"
        enterKeyHint="next"
        submitBehavior="submit"
        onSubmitEditing={() => email.current?.focus()}
        {...field('name')}
      />
      <TextField
        ref={email}
        label="Email"
        inputMode="email"
        autoComplete="email"
        enterKeyHint="next"
        submitBehavior="submit"
        onSubmitEditing={() => phone.current?.focus()}
        {...field('email')}
      />
      <TextField
        ref={phone}
        label="Nomor HP"
        placeholder="0812…"
        inputMode="tel"
        autoComplete="tel"
        enterKeyHint="next"
        submitBehavior="submit"
        onSubmitEditing={() => secret.current?.focus()}
        {...field('phone')}
      />
      <TextField
        ref={secret}
        secure
        label="Kata sandi"
        placeholder="Minimal 8 karakter"
        autoComplete="new-password"
        enterKeyHint="go"
        onSubmitEditing={onSubmit}
        {...passwordField}
        error={passwordField.error ?? err}
      />
      <Button fullWidth title="Daftar" onPress={onSubmit} />
    </>
  );
}

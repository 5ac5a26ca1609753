import { useState } from 'react';
import { StyleSheet } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import { useFirstFocus } from '@/kit/modal/useFirstFocus';
import Page from '@/kit/page/Page';
import { usePersistedState } from '@/kit/page/persistedState';
import { useMessages } from '@/kit/page/useMessages';
import type { AppNavigationObject } from '@/navigation/params';
import { useRefetchOnAppReturn } from '@/store/hooks';
import UserActions from '@/store/user';
import { SecondaryTextBold, space } from '@/theme';
import { useOtpStatusReset } from '../../otp/useOtpStatusReset';
import { useSendGuestsToSignIn } from '../useSendGuestsToSignIn';

interface Props {
  navigation: AppNavigationObject;
  kind: 'phone' | 'email';
  current?: string;
  placeholder: string;
  /** Starts the change; `tell` gets the reason why that has failed, or null. */
  onSend: (typed: string, tell: (failure: string | null) => void) => void;
  /** What the button says. */
  action: string;
}

const labels = { phone: 'No. HP', email: 'Email' };

/** Puts a new phone number or e-mail address in the place of the current one. */
export default function ContactForm({
  navigation,
  kind,
  current,
  placeholder,
  onSend,
  action,
}: Props) {
  useSendGuestsToSignIn();
  useOtpStatusReset();
  useRefetchOnAppReturn(UserActions.userRequest);
  const field = useFirstFocus();
  const [typedContact, setTypedContact] = usePersistedState('typed', () => '');
  const [isSending, setIsSending] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);
  const label = labels[kind];
  const { tellIfGone } = useMessages();
  const send = () => {
    setIsSending(true);
    onSend(typedContact, (failure) => {
      setIsSending(false);
      setFailure(failure);
      if (failure) tellIfGone(failure);
    });
  };
  return (
    <Page scroll header={<HeaderComponent back navigation={navigation} />} style={styles.form}>
      <SecondaryTextBold style={styles.title}>Ubah {label} Lama Anda</SecondaryTextBold>
      <TextField label={`${label} Lama`} editable={false} value={current} />
      <TextField
        ref={field}
        label={`${label} Baru`}
        placeholder={placeholder}
        inputMode={kind === 'phone' ? 'tel' : 'email'}
        autoComplete={kind === 'phone' ? 'tel' : 'email'}
        maxLength={kind === 'phone' ? 14 : 100}
        enterKeyHint="send"
        value={typedContact}
        // The code will confirm what was sent, so that must stay in the field.
        editable={!isSending}
        error={failure}
        onChangeText={(text) => {
          setTypedContact(text);
          setFailure(null);
        }}
        onSubmitEditing={send}
      />
      <Button fullWidth title={action} busy={isSending} onPress={send} />
    </Page>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.lg, padding: space.lg },
  title: { fontSize: 16 },
});

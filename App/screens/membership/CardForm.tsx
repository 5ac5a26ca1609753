import { type ReactNode, useState } from 'react';
import { Keyboard } from 'react-native';
import { memberCards } from '@/components/membership/memberCards';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import Icon from '@/kit/icon/Icon';
import type { Messages } from '@/kit/page/useMessages';
import { useAppDispatch } from '@/store/hooks';
import MembershipActions from '@/store/membership';
import { useCustomerState } from '@/store/useCustomerState';
import UserActions from '@/store/user';
import { ErrorText } from '@/theme';
import type { CompanyCode, UserProfile } from '@/types/customer';
import { profileWithCard } from './profileWithCard';

const PASSKEY_LENGTH = 6;

interface Props {
  user: UserProfile;
  company: CompanyCode;
  /** The number to begin with. */
  card?: string | null;
  /** Only the passkey is asked for. */
  isFixed?: boolean;
  messages: Messages;
  /**
   * Runs when the card is connected. It calls `end` when it is done, with the reason if it failed.
   */
  onConnected: (end: (failure: string | null) => void) => void;
  /** Shows below the fields, and gets the card number as typed. */
  children?: (card: string) => ReactNode;
}

/** Connects a member card with the account. */
export default function CardForm({
  user,
  company,
  card,
  isFixed,
  messages,
  onConnected,
  children,
}: Props) {
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState(card ?? '');
  const [passkey, setPasskey] = useState('');
  const [isSaving, setIsSaving] = useCustomerState(false);
  const [failure, setFailure] = useState<string | null>(null);
  const { label, longest } = memberCards[company];
  const hasPasskey = company !== 'FMQ';

  const end = (found: string | null) => {
    setIsSaving(false);
    setFailure(found);
    if (found) messages.tellIfGone(found);
  };
  const save = () => {
    Keyboard.dismiss();
    setIsSaving(true);
    setFailure(null);
    const profile = profileWithCard(user, company, typed);
    const link = { company_id: company, member_id: typed, member_pass: passkey };
    const connected = (found: string | null) => (found === null ? onConnected(end) : end(found));
    dispatch(
      hasPasskey
        ? MembershipActions.retrieveMembership(link, profile, connected)
        : UserActions.userUpdate({ user: profile }, connected),
    );
  };
  return (
    <>
      <TextField
        label={label}
        placeholder={label}
        takes="code"
        autoCapitalize="characters"
        autoCorrect={false}
        maxLength={isFixed ? undefined : longest}
        editable={!isFixed}
        value={typed}
        onChangeText={setTyped}
        start={<Icon name="credit-card" size={20} />}
      />
      {hasPasskey && (
        <TextField
          secure
          label="Passkey"
          placeholder="Passkey"
          takes="digits"
          maxLength={PASSKEY_LENGTH}
          value={passkey}
          onChangeText={setPasskey}
          start={<Icon name="lock" size={20} />}
        />
      )}
      {children?.(typed)}
      {!!failure && (
        <ErrorText role="alert" style={{ textAlign: 'center' }}>
          {failure}
        </ErrorText>
      )}
      <Button fullWidth title="Simpan" busy={isSaving} onPress={save} />
    </>
  );
}

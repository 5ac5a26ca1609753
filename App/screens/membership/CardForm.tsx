import { type ReactNode, useState } from 'react';
import { Keyboard } from 'react-native';
import { memberCards } from '@/components/membership/memberCards';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import Icon from '@/kit/icon/Icon';
import type { Messages } from '@/kit/page/useMessages';
import MembershipActions from '@/store/membership';
import type { Callback } from '@/store/storeRecord';
import { useChange } from '@/store/useChange';
import UserActions from '@/store/user';
import { ErrorText } from '@/theme';
import type { CompanyCode } from '@/types/customer';

const PASSKEY_LENGTH = 6;

interface Props {
  company: CompanyCode;
  /** The number of the customer's card, if the app has it. */
  card?: string | null;
  /** The card number can't be edited: the customer fills in only the passkey. */
  isFixed?: boolean;
  messages: Messages;
  /**
   * Runs when the card is connected. It calls `end` when it is done, with the reason if it failed.
   */
  onConnected: (end: (failure: string | null) => void) => void;
  /** Renders what is below the fields, from the card number in the field. */
  children?: (card: string) => ReactNode;
}

/** Connects a member card with the account. */
export default function CardForm({
  company,
  card,
  isFixed,
  messages,
  onConnected,
  children,
}: Props) {
  const [typedNumber, setTypedNumber] = useState<string>();
  const number = typedNumber ?? card ?? '';
  const [passkey, setPasskey] = useState('');
  const { label, longest } = memberCards[company];
  const hasPasskey = company !== 'FMQ';

  const connect = (member_id: string, end: Callback) => {
    const change = { group: { [company]: member_id } };
    const link = { company_id: company, member_id, member_pass: passkey };
    const finish = (failure: string | null) =>
      failure === null
        ? onConnected((laterFailure) => end(laterFailure, null))
        : end(failure, null);
    return hasPasskey
      ? MembershipActions.retrieveMembership(link, change, finish)
      : UserActions.userUpdate({ user: change }, finish);
  };
  const { isSending, failure, send, clearFailure } = useChange(connect, {
    isIdempotent: !hasPasskey,
  });
  const save = () => {
    Keyboard.dismiss();
    send(number, (failure) => {
      if (failure) messages.tellIfGone(failure);
      else setPasskey('');
    });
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
        value={number}
        onChangeText={(text) => {
          setTypedNumber(text);
          clearFailure();
        }}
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
          onChangeText={(text) => {
            setPasskey(text);
            clearFailure();
          }}
          start={<Icon name="lock" size={20} />}
        />
      )}
      {children?.(number)}
      {!!failure && (
        <ErrorText role="alert" style={{ textAlign: 'center' }}>
          {failure}
        </ErrorText>
      )}
      <Button fullWidth title="Simpan" busy={isSending} onPress={save} />
    </>
  );
}

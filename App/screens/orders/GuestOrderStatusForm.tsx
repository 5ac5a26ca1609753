import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { createNewest } from '@/basics/newest';
import { failureOf, isRefused } from '@/http/outcome';
import { send } from '@/http/send';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import Icon from '@/kit/icon/Icon';
import { useHere } from '@/kit/page/useHere';
import { Navigate } from '@/navigation/NavigationService';
import { requests } from '@/shop/requests';
import { colors, ErrorText, space } from '@/theme';

const EMPTY = 'Nomor order dan email tidak boleh kosong';
const UNKNOWN = 'Maaf, order Anda tidak ditemukan';

/** Finds one order for a shopper who isn't signed in. */
export default function GuestOrderStatusForm() {
  const { isHere } = useHere();
  const [newest] = useState(createNewest);
  const emailField = useRef<TextInputInstance>(null);
  const [isSearching, setIsSearching] = useState(false);
  const [typedNumber, setTypedNumber] = useState('');
  const [email, setEmail] = useState('');
  const [error, setError] = useState<string | null>(null);

  const search = async () => {
    // Order numbers are in capital letters. The field still shows what was typed.
    const order_id = typedNumber.toUpperCase();
    setError(order_id && email ? null : EMPTY);
    if (!order_id || !email) return;
    setIsSearching(true);
    // After a corrected number, the answer to the first search is ignored.
    const answer = await newest.answer(send(requests.getOrder, order_id, email, 'order_page'));
    if (!answer) return;
    setIsSearching(false);
    const failure = failureOf(answer, isRefused(answer) ? UNKNOWN : undefined);
    // For an unknown order, the back end may send a record without a cart.
    const isKnown = Boolean(answer.data?.data?.cart_id);
    if (failure || !isKnown) setError(failure ?? UNKNOWN);
    else if (isHere()) Navigate('OrderStatusDetail', { orderData: { order_id, email } });
  };

  return (
    <View style={styles.form}>
      <TextField
        label="Nomor Pesanan"
        labelInside
        start={<Icon name="search" size={20} />}
        takes="code"
        value={typedNumber}
        onChangeText={setTypedNumber}
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => emailField.current?.focus()}
      />
      <TextField
        ref={emailField}
        label="Email anda"
        labelInside
        start={<Icon name="mail" size={20} />}
        value={email}
        onChangeText={(text) => setEmail(text.toLowerCase())}
        inputMode="email"
        autoComplete="email"
        returnKeyType="search"
        onSubmitEditing={search}
      />
      <Button
        fullWidth
        kind="outlined"
        title={isSearching ? 'Mohon Menunggu...' : 'Cek Status Pesanan'}
        onPress={search}
      />
      {!!error && (
        <ErrorText role="alert" style={styles.error}>
          {error}
        </ErrorText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: {
    gap: space.md,
    padding: space.lg,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  error: { fontSize: 13, lineHeight: 19, textAlign: 'center' },
});

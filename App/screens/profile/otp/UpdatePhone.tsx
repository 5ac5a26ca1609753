import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { contactOf } from '@/basics/contact';
import AccountError from '@/components/account/otp/AccountError';
import HeaderComponent from '@/components/header/HeaderComponent';
import FloatingHelpButton from '@/components/help/FloatingHelpButton';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import Page from '@/kit/page/Page';
import { useInFront } from '@/kit/page/useInFront';
import { useLastValue } from '@/kit/page/useLastValue';
import { Navigate } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OtpActions from '@/store/otp';
import { contactIn } from '@/store/otpFlows';
import { PrimaryText, space } from '@/theme';
import { useOtpStatusReset } from './useOtpStatusReset';

/** Asks for the phone number that the code of a flow goes to. */
export default function UpdatePhone({ navigation, route }: ScreenProps<'UpdatePhone'>) {
  const dispatch = useAppDispatch();
  const isInFront = useInFront();
  const otp = useAppSelector((state) => state.otp);
  const [typedPhone, setTypedPhone] = useState('');
  useOtpStatusReset();
  const completesSignIn = Boolean(route.params?.validateNoPhone);

  // The code's page deletes the flow's data when it closes, but the shopper may come back from it
  // for another code. While this page is covered, the data may be those of another flow.
  const contact = useLastValue(isInFront ? contactIn(otp.dataTemp) : null);

  const send = () => {
    if (!contact) return;
    const phone = contactOf(typedPhone);
    if (!completesSignIn) {
      const customer_id = otp.dataOtp?.customer_id ?? '0';
      const query = { verification_input: phone, action: contact.action };
      dispatch(
        OtpActions.otpUpdatePhoneRequest({ customer_id, phone }, (failure) => {
          if (failure === null && navigation.isFocused())
            dispatch(OtpActions.otpChoicesRequest(query, { ...contact, phone }));
        }),
      );
      return;
    }
    trackMixpanel(eventType.UPDATE_PHONE_NUMBER, { 'Phone Number': phone });
    const { email = '', password = '' } = contact;
    dispatch(
      OtpActions.otpCheckRequest(
        {
          action: 'social-login',
          customer_id: '0',
          email,
          password,
          phone,
          checkUpdatePhone: true,
        },
        { ...contact, phone, customer_id: '0' },
      ),
    );
  };

  const channels = typeof otp.dataChoices === 'object' ? otp.dataChoices?.types : undefined;
  const areChannelsKnown = isInFront && otp.successChoices;
  const canGetCode = Boolean(channels?.includes('message'));
  useEffect(() => {
    if (!areChannelsKnown || !canGetCode) return;
    dispatch(OtpActions.otpResetStatus());
    Navigate('ValidateOption');
  }, [areChannelsKnown, canGetCode, dispatch]);

  const isBusy = otp.fetching || otp.fetchingUpdatePhone || otp.fetchingChoices;
  const error =
    otp.err ??
    (areChannelsKnown && !canGetCode
      ? 'Kode tidak dapat dikirim ke nomor ini. Masukkan nomor lain'
      : undefined);
  return (
    <>
      <Page
        scroll
        hasHelpButton
        header={<HeaderComponent back navigation={navigation} />}
        style={styles.page}
      >
        <PrimaryText style={styles.text}>
          Untuk Memastikan kemudahan dan keamanan transaksi, kami akan mengirimkan kode OTP ke nomor
          di bawah ini. Pastikan nomor handphone tersebut benar
        </PrimaryText>
        <TextField
          autoFocus
          label="Nomor Telepon"
          placeholder="Nomor Telepon"
          inputMode="tel"
          autoCapitalize="none"
          autoComplete="tel"
          enterKeyHint="send"
          // The code goes to what was sent, so that must stay in the field.
          editable={!isBusy}
          value={typedPhone}
          onChangeText={setTypedPhone}
          onSubmitEditing={send}
        />
        {!!error && <AccountError>{error}</AccountError>}
        <Button fullWidth title="Kirim" busy={isBusy} disabled={!contact} onPress={send} />
      </Page>
      <FloatingHelpButton />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.lg, padding: space.lg },
  text: { fontSize: 14, lineHeight: 21 },
});

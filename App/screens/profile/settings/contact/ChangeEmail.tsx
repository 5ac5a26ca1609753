import type { ScreenProps } from '@/navigation/params';
import { eventType, saveUserAttributes, trackMixpanel } from '@/shop/analytics';
import { customerOf } from '@/store/customer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OtpActions from '@/store/otp';
import type { OtpSending, OtpValidityQuery } from '@/types/otp';
import ContactForm from './ContactForm';

/**
 * Changes the e-mail address of any customer. A code that is still valid is used, else another is
 * sent.
 */
export default function ChangeEmail({ navigation }: ScreenProps<'ChangeEmail'>) {
  const dispatch = useAppDispatch();
  const currentEmail = useAppSelector((state) => customerOf(state)?.email ?? '');

  const checkOtp = (typedEmail: string, tell: (failure: string | null) => void) => {
    if (typedEmail === currentEmail) return tell('Email tidak boleh sama');
    const email = typedEmail.toLowerCase();
    const check: OtpValidityQuery = {
      action: 'change-email',
      email,
      password: '',
      phone: '',
      updatedValueEmailOrPhone: true,
    };
    saveUserAttributes({ email });
    trackMixpanel(eventType.UPDATE_EMAIL, { Email: email });

    const end = (failure: string | null) => {
      tell(failure);
      if (!failure && navigation.isFocused())
        navigation.replace('ValidateOtp', { purpose: 'changeEmail', updatedValue: true });
    };
    dispatch(
      OtpActions.otpCheckRequest(check, undefined, (failure, state) => {
        if (failure) return tell(failure);
        // The shopper may already be changing the address to another one.
        if (!navigation.isFocused()) return tell(null);
        if (state?.is_expired === false && !state.is_used) {
          dispatch(OtpActions.otpSendSuccess('changeEmail', email));
          return end(null);
        }
        const { action } = check;
        const sending: OtpSending = {
          action,
          channel: 'email',
          email,
          is_resend: 0,
          customer_id: '0',
          phone: '',
        };
        dispatch(OtpActions.otpGenerateRequest(sending, end));
      }),
    );
  };

  return (
    <ContactForm
      navigation={navigation}
      kind="email"
      current={currentEmail}
      placeholder="masukkan email baru"
      action="Kirim"
      onSend={checkOtp}
    />
  );
}

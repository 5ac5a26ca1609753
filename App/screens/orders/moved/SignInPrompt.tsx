import { useEffect, useRef } from 'react';
import Button from '@/kit/controls/Button';
import Notice, { noticeText } from '@/kit/section/Notice';
import { Navigate } from '@/navigation/NavigationService';
import type { ProfileTabParams } from '@/navigation/params';
import { deviceDetails } from '@/platform/deviceDetails';
import AuthActions from '@/store/auth';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ErrorText, fonts, SecondaryText } from '@/theme';

interface Props {
  /** The signed-in customer has another e-mail address than the order. */
  isOtherEmail?: boolean;
  itemData: ProfileTabParams['itemData'];
}

/** Asks for the sign-in of the customer who has placed the order. */
export default function SignInPrompt({ isOtherEmail, itemData }: Props) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const isSigningOut = useAppSelector(({ auth }) => auth.fetching);
  const shouldOpenSignIn = useRef(false);

  // Before the other customer is signed out, the sign-in page would return at once.
  useEffect(() => {
    if (customerId || !shouldOpenSignIn.current) return;
    shouldOpenSignIn.current = false;
    Navigate('Profile', { from: 'ConfirmationReorder', itemData });
  }, [customerId, itemData]);

  const signIn = async () => {
    if (!customerId) {
      Navigate('Profile', { from: 'ConfirmationReorder', itemData });
      return;
    }
    shouldOpenSignIn.current = true;
    const uniqueId = await deviceDetails.uniqueId();
    dispatch(AuthActions.authLogout({ customerId, uniqueId }));
  };

  return (
    <Notice>
      {isOtherEmail && (
        <ErrorText role="alert" style={{ fontFamily: fonts.bold, textAlign: 'center' }}>
          Email Anda tidak sesuai, mohon login dengan email yang tercatat pada bukti pembayaran Anda
        </ErrorText>
      )}
      <SecondaryText style={noticeText}>
        Untuk melanjutkan, silahkan masuk dengan akun yang Anda gunakan untuk transaksi ini
      </SecondaryText>
      <Button fullWidth title="Login" busy={isSigningOut} onPress={signIn} />
      <Button
        fullWidth
        kind="outlined"
        title="Kembali ke Halaman Utama"
        onPress={() => Navigate('Home')}
      />
    </Notice>
  );
}

import { StyleSheet } from 'react-native';
import AccountError from '@/components/account/otp/AccountError';
import HeaderComponent from '@/components/header/HeaderComponent';
import FloatingHelpButton from '@/components/help/FloatingHelpButton';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import AuthActions from '@/store/auth';
import { useChange } from '@/store/useChange';
import { SecondaryTextBold, space } from '@/theme';
import { useFields } from '../useFields';
import { useSendGuestsToSignIn } from './useSendGuestsToSignIn';

const CHANGED = 'Password Anda berhasil diganti';

const emptyForm = { oldPassword: '', newPassword: '', confirmPassword: '' };

export default function UpdatePassword({ navigation }: ScreenProps<'UpdatePassword'>) {
  useSendGuestsToSignIn();
  const { snackbar, tellIfGone } = useMessages();
  const { state, isSending, failure, send, refuse, clearFailure } = useChange(
    AuthActions.authChangePasswordRequest,
  );
  const { values, field } = useFields(emptyForm, () => ({}), clearFailure);

  const updatePass = () => {
    if (values.newPassword !== values.confirmPassword) return refuse('Password harus sama');
    send(values, (failure) => tellIfGone(failure ?? CHANGED));
  };

  return (
    <>
      <Page
        scroll
        snackbar={snackbar}
        hasHelpButton
        header={<HeaderComponent back navigation={navigation} />}
        style={styles.form}
      >
        <SecondaryTextBold role="heading" style={styles.title}>
          Ganti Password
        </SecondaryTextBold>
        <TextField
          secure
          label="Password Lama"
          placeholder="Masukan Password Lama Anda"
          autoComplete="current-password"
          {...field('oldPassword')}
        />
        <TextField
          secure
          label="Password Baru"
          placeholder="Masukan Password Baru Anda"
          autoComplete="new-password"
          {...field('newPassword')}
        />
        <TextField
          secure
          label="Ulangi Password Baru"
          placeholder="Ulangi Password baru"
          autoComplete="new-password"
          enterKeyHint="send"
          onSubmitEditing={updatePass}
          {...field('confirmPassword')}
        />
        {!!failure && <AccountError>{failure}</AccountError>}
        <Button fullWidth title="Ganti" busy={isSending} onPress={updatePass} />
        <Button kind="text" title="Ubah Email" onPress={() => navigation.navigate('ChangeEmail')} />
      </Page>
      <FloatingHelpButton />
      <AlertModal
        fromRight
        modalVisible={state === 'done'}
        imageName={ImageName.SUCCESS_CHANGE_PASSWORD}
        title="Selamat!"
        message={CHANGED}
        buttons={[{ text: 'Kembali', onPress: () => navigation.navigate('Homepage') }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.lg, padding: space.lg },
  title: { fontSize: 16 },
});

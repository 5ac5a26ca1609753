import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { useStatusReset } from '@/components/account/otp/useStatusReset';
import Button from '@/components/kit/controls/Button';
import ChoiceField from '@/components/kit/controls/ChoiceField';
import DateField from '@/components/kit/controls/DateField';
import TextField from '@/components/kit/controls/TextField';
import AlertModal, { type AlertButton, ImageName } from '@/components/kit/modal/AlertModal';
import { useInFront } from '@/components/kit/modal/useInFront';
import Page from '@/components/kit/page/Page';
import RefreshControl from '@/components/kit/page/RefreshControl';
import type { SnackbarRef } from '@/components/kit/page/Snackbar';
import {
  eventType,
  moengageInputBirthDate,
  saveUserAttributes,
  trackMixpanel,
} from '@/library/analytics';
import { fullName } from '@/library/format';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OtpActions from '@/store/otp';
import UserActions from '@/store/user';
import { space } from '@/theme';
import type { UserProfile } from '@/types/customer';
import ContactRow from './ContactRow';
import { type ContactConflict, conflictOf } from './contactConflict';
import { alertTitles, type ProfileAlert } from './profileAlerts';
import { ktpError, maritalStates, sexes, trackedUpdate, updateOf, valuesOf } from './profileValues';
import SyncPhoneEmailModal from './SyncPhoneEmailModal';

interface Props {
  user: UserProfile;
  header?: ReactNode;
}

export default function ProfileForm({ user, header }: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isInFront = useInFront();
  useStatusReset();
  const isSaving = useAppSelector((state) => state.user.fetchingUpdate);
  const messages = useRef<SnackbarRef>(null);
  const ktpField = useRef<TextInput>(null);

  const known = valuesOf(user);
  const [filledIn, setFilledIn] = useState(known);
  const [values, setValues] = useState(known);
  const [isKtpOpen, setIsKtpOpen] = useState(false);
  const [ktpMistake, setKtpMistake] = useState<string>();
  useEffect(() => {
    if (isKtpOpen) ktpField.current?.focus();
  }, [isKtpOpen]);
  const fillIn = () => {
    setFilledIn(known);
    setValues(known);
  };
  // The same profile, loaded once more, takes nothing away from what is being typed.
  if (JSON.stringify(known) !== JSON.stringify(filledIn)) fillIn();
  const change = (changed: Partial<typeof values>) => setValues({ ...values, ...changed });

  const [alert, setAlert] = useState<ProfileAlert>('save');
  const [isAlertOpen, setIsAlertOpen] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const open = (next: ProfileAlert) => {
    setAlert(next);
    setIsAlertOpen(true);
  };
  const close = () => setIsAlertOpen(false);

  const [conflict, setConflict] = useState<ContactConflict>();
  const [isSyncing, setIsSyncing] = useState(false);
  const checkContacts = useEffectEvent((profile: UserProfile) => {
    const found = isInFront && conflictOf(profile);
    if (!found) return;
    setConflict(found);
    setIsSyncing(true);
  });
  useEffect(() => checkContacts(user), [user]);

  const openCode = () => {
    close();
    navigation.navigate('ValidateOtp');
  };
  const openChange = (data: 'phone' | 'email') => {
    close();
    navigation.navigate('EditEmailPhonePage', { data });
  };
  const verify = (kind: 'phone' | 'email') => {
    setIsSending(true);
    const end = (failure: string | null) => {
      setIsSending(false);
      if (!failure) return open(kind === 'phone' ? 'codeSent' : 'emailSent');
      close();
      messages.current?.call(failure, 'error');
    };
    dispatch(
      kind === 'phone'
        ? OtpActions.otpValidatePhoneRequest(end)
        : OtpActions.otpValidateEmailRequest(end),
    );
  };

  const check = () => {
    const mistake = ktpError(values.ktp);
    setKtpMistake(mistake);
    if (!mistake) open('save');
  };
  const save = () => {
    close();
    const update = updateOf(user, values);
    const { full_name, birth_date, sex } = update;
    dispatch(
      UserActions.userUpdate(update, (failure) => {
        if (failure) return messages.current?.call('Gagal update data profile', 'error');
        setIsKtpOpen(false);
        messages.current?.call('Sukses Update Profile', 'success');
      }),
    );
    const { email, phone } = user;
    saveUserAttributes({ full_name, birth_date, gender: String(sex), email, phone });
    moengageInputBirthDate(birth_date);
    trackMixpanel(eventType.UPDATE_PROFILE, trackedUpdate(update));
  };

  const cancel = { text: 'Batal', onPress: close };
  const goOn = (onPress: () => void) => ({ buttonPrimary: true, text: 'Lanjutkan', onPress });
  const buttons: Record<ProfileAlert, AlertButton[]> = {
    changeEmail: [cancel, goOn(() => openChange('email'))],
    changePhone: [cancel, goOn(() => openChange('phone'))],
    verifyEmail: [cancel, goOn(() => verify('email'))],
    verifyPhone: [cancel, goOn(() => verify('phone'))],
    emailSent: [{ text: 'Lanjutkan', onPress: close }],
    codeSent: [goOn(openCode)],
    save: [
      { buttonPrimary: true, text: 'Ya', onPress: save },
      { text: 'Cek Kembali', onPress: close },
    ],
  };

  const member = user.member_detail;
  const verified = (flag?: number) => (user.is_paid_member ? flag === 1 : undefined);
  return (
    <>
      <Page
        scroll
        header={header}
        snackbar={messages}
        refreshControl={
          <RefreshControl
            refreshing={false}
            onRefresh={() => {
              fillIn();
              dispatch(UserActions.userRequest());
            }}
          />
        }
        footer={
          <Button
            fullWidth
            kind="outlined"
            title="Tutup Akun"
            onPress={() => navigation.navigate('DeleteAccountPage')}
          />
        }
        style={styles.form}
      >
        <TextField label="Nama" editable={false} value={fullName(user)} />
        <ContactRow
          label="Email"
          value={user.email}
          isVerified={verified(member?.is_email_verified)}
          onChange={() => open('changeEmail')}
          onVerify={() => open('verifyEmail')}
        />
        <ContactRow
          label="No Handphone"
          value={member?.member_phone || user.phone}
          isVerified={verified(member?.is_phone_verified)}
          onChange={() => open('changePhone')}
          onVerify={() => open('verifyPhone')}
        />
        <TextField
          ref={ktpField}
          label="No KTP"
          placeholder="No KTP"
          inputMode="numeric"
          enterKeyHint="done"
          maxLength={16}
          editable={isKtpOpen}
          value={values.ktp}
          error={ktpMistake}
          onChangeText={(ktp) => {
            change({ ktp });
            setKtpMistake(undefined);
          }}
          end={
            !isKtpOpen && (
              <Button
                small
                kind="text"
                title="Ubah"
                label="Ubah No KTP"
                onPress={() => setIsKtpOpen(true)}
              />
            )
          }
        />
        <ChoiceField
          label="Gender"
          choices={sexes}
          value={values.sex}
          onChange={(sex) => change({ sex })}
        />
        <ChoiceField
          label="Status"
          choices={maritalStates}
          value={values.marital_status}
          onChange={(marital_status) => change({ marital_status })}
        />
        <DateField
          label="Tanggal Lahir"
          value={values.birth_date}
          max={dayjs().format('YYYY-MM-DD')}
          onChange={(birth_date) => change({ birth_date })}
        />
        <Button fullWidth title="Simpan" busy={isSaving} onPress={check} />
      </Page>
      <AlertModal
        modalVisible={isAlertOpen}
        imageName={ImageName.PROFILE}
        title={alertTitles[alert]}
        buttons={buttons[alert]}
        isLoading={isSending}
        onDismiss={close}
      />
      {conflict && (
        <SyncPhoneEmailModal
          conflict={conflict}
          open={isSyncing}
          onCode={openCode}
          onClose={(failure) => {
            setIsSyncing(false);
            if (failure) messages.current?.call(failure, 'error');
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: space.lg, padding: space.lg } });

import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { fullName } from '@/basics/format';
import { isSame } from '@/basics/isSame';
import Button from '@/kit/controls/Button';
import ChoiceField from '@/kit/controls/ChoiceField';
import DateField from '@/kit/controls/DateField';
import TextField from '@/kit/controls/TextField';
import { useRefreshControl } from '@/kit/list/useRefreshControl';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import { useClosedUntilReturn } from '@/kit/modal/useClosedUntilReturn';
import Page from '@/kit/page/Page';
import { usePersistedState } from '@/kit/page/persistedState';
import { useMessages } from '@/kit/page/useMessages';
import {
  eventType,
  moengageInputBirthDate,
  saveUserAttributes,
  trackMixpanel,
} from '@/shop/analytics';
import { profileFormOf } from '@/shop/profileForms';
import { useAppDispatch, useAppSelector, useLoad } from '@/store/hooks';
import UserActions from '@/store/user';
import { space } from '@/theme';
import type { ProfileForm as ProfileValues, UserProfile } from '@/types/customer';
import Contacts from './Contacts';
import { ktpError, maritalStates, sexes, trackedUpdate } from './profileValues';

interface Props {
  user: UserProfile;
  header?: ReactNode;
}

const noValues: Partial<ProfileValues> = {};

export default function ProfileForm({ user, header }: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isSaving = useAppSelector((state) => state.user.fetchingUpdate);
  const { snackbar, tell } = useMessages();
  const syncPrompt = useClosedUntilReturn();
  const ktpField = useRef<TextInputInstance>(null);

  const [typedValues, setTypedValues] = usePersistedState('profile', () => noValues);
  const savedValues = profileFormOf(user);
  const values = { ...savedValues, ...typedValues };
  // Once the profile has the typed values, they are dropped: the form follows the profile again.
  if (typedValues !== noValues && isSame(values, savedValues)) setTypedValues(noValues);
  const changeValues = (changed: Partial<ProfileValues>) =>
    setTypedValues((before) => ({ ...before, ...changed }));
  const load = useLoad();
  const refreshControl = useRefreshControl(() => {
    setTypedValues(noValues);
    syncPrompt.allowAgain();
    return load(UserActions.userRequest());
  });
  const [isKtpOpen, setIsKtpOpen] = useState(false);
  const [ktpMistake, setKtpMistake] = useState<string>();
  useEffect(() => {
    if (isKtpOpen) ktpField.current?.focus();
  }, [isKtpOpen]);

  const [isConfirming, setIsConfirming] = useState(false);
  const close = () => setIsConfirming(false);
  const check = () => {
    const mistake = ktpError(values.ktp);
    setKtpMistake(mistake);
    setIsConfirming(!mistake);
  };
  const save = () => {
    close();
    const { full_name, birth_date, sex } = values;
    dispatch(
      UserActions.userUpdate(values, (failure) => {
        if (failure) return tell(failure, 'error');
        setIsKtpOpen(false);
        tell('Sukses Update Profile', 'success');
      }),
    );
    const { email, phone } = user;
    saveUserAttributes({ full_name, birth_date, gender: String(sex), email, phone });
    moengageInputBirthDate(birth_date);
    trackMixpanel(eventType.UPDATE_PROFILE, trackedUpdate(values));
  };

  return (
    <>
      <Page
        scroll
        header={header}
        snackbar={snackbar}
        refreshControl={refreshControl}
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
        <Contacts user={user} syncPrompt={syncPrompt} onFailure={(text) => tell(text, 'error')} />
        <TextField
          ref={ktpField}
          label="No KTP"
          placeholder="No KTP"
          takes="digits"
          enterKeyHint="done"
          maxLength={16}
          editable={isKtpOpen && !isSaving}
          value={values.ktp}
          error={ktpMistake}
          onChangeText={(ktp) => {
            changeValues({ ktp });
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
          onChange={(sex) => changeValues({ sex })}
        />
        <ChoiceField
          label="Status"
          choices={maritalStates}
          value={values.marital_status}
          onChange={(marital_status) => changeValues({ marital_status })}
        />
        <DateField
          label="Tanggal Lahir"
          value={values.birth_date}
          max={dayjs().format('YYYY-MM-DD')}
          onChange={(birth_date) => changeValues({ birth_date })}
        />
        <Button fullWidth title="Simpan" busy={isSaving} onPress={check} />
      </Page>
      <AlertModal
        modalVisible={isConfirming}
        imageName={ImageName.PROFILE}
        title="Apakah Data Baru Anda Sudah Benar?"
        buttons={[
          { buttonPrimary: true, text: 'Ya', onPress: save },
          { text: 'Cek Kembali', onPress: close },
        ]}
        onDismiss={close}
      />
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: space.lg, padding: space.lg } });

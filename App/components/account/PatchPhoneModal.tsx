import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { checkContact } from '@/basics/contact';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import FadingModal from '@/kit/modal/FadingModal';
import AboveKeyboard from '@/kit/page/AboveKeyboard';
import { useMessages } from '@/kit/page/useMessages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useCustomerState } from '@/store/useCustomerState';
import UserActions from '@/store/user';
import {
  colors,
  dimensions,
  ErrorText,
  PrimaryText,
  radii,
  SecondaryTextBold,
  space,
} from '@/theme';
import PhonePicture from './PhonePicture';

const FIELD_WIDTH = dimensions.width * 0.8;
const CARD_WIDTH = FIELD_WIDTH + 2 * space.lg;
const TITLE = 'Nomor Ponsel Anda Belum Terdaftar';

interface Props {
  /** The modal is open. */
  patchPhoneModal: boolean;
  handleClosePhoneModal: () => void;
}

/** Asks a customer without a phone number for one. */
export default function PatchPhoneModal({ patchPhoneModal, handleClosePhoneModal }: Props) {
  const dispatch = useAppDispatch();
  const { fetchingPatchPhone, errPatchPhone } = useAppSelector((state) => state.user);
  const [typedPhone, setTypedPhone] = useCustomerState('');
  const [mistake, setMistake] = useState<string>();

  const { tellIfGone } = useMessages('Nomor ponsel Anda', patchPhoneModal);

  const close = () => {
    setMistake(undefined);
    dispatch(UserActions.userPatchPhoneReset());
    handleClosePhoneModal();
  };

  const send = () => {
    const { err } = checkContact('phone', typedPhone);
    setMistake(err);
    if (err !== undefined) return;
    dispatch(
      UserActions.userPatchPhoneRequest({ phone: typedPhone }, (failure) => {
        tellIfGone(failure ?? 'Berhasil disimpan');
        if (failure === null) close();
      }),
    );
  };

  const error = mistake ?? errPatchPhone;
  return (
    <FadingModal label={TITLE} open={patchPhoneModal} style={styles.veil}>
      <AboveKeyboard style={styles.all}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.screen}>
          <View style={styles.card}>
            <PhonePicture within={CARD_WIDTH} />
            <SecondaryTextBold role="heading" style={styles.title}>
              {TITLE}
            </SecondaryTextBold>
            <PrimaryText style={styles.text}>
              Mohon daftarkan nomor ponsel Anda untuk kenyamanan berbelanja di Domvela
            </PrimaryText>
            {!!error && (
              <ErrorText role="alert" style={styles.text}>
                Error: {error}
              </ErrorText>
            )}
            <TextField
              autoFocus
              label="No. Telepon"
              placeholder="No. Telepon"
              inputMode="numeric"
              autoComplete="tel"
              enterKeyHint="send"
              value={typedPhone}
              // The number that was sent is saved: another one mustn't stand in the field by then.
              editable={!fetchingPatchPhone}
              onChangeText={setTypedPhone}
              onSubmitEditing={send}
            />
            <Button fullWidth title="Lanjutkan" busy={fetchingPatchPhone} onPress={send} />
            <Button
              fullWidth
              kind="text"
              title="Batalkan"
              onPress={close}
              textStyle={{ color: colors.primary }}
            />
          </View>
        </ScrollView>
      </AboveKeyboard>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  all: { flex: 1 },
  screen: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: CARD_WIDTH,
    gap: space.md,
    padding: space.lg,
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
  title: { fontSize: 17, textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
});

import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import IconButton from '@/kit/controls/IconButton';
import TextField from '@/kit/controls/TextField';
import Icon from '@/kit/icon/Icon';
import FadingModal from '@/kit/modal/FadingModal';
import AboveKeyboard from '@/kit/page/AboveKeyboard';
import type { Crash } from '@/platform/crashReports';
import { useAppDispatch } from '@/store/hooks';
import MiscActions from '@/store/misc';
import { colors, dimensions, PrimaryText, PrimaryTextBold, radii, space } from '@/theme';

interface Props {
  /** The form opens when this becomes true. */
  isAppCrash: boolean;
  sentryCrashInfo?: { hint?: Crash };
}

const TITLE = 'App Crash Feedback';

/** Asks what the shopper did when the app crashed. */
export default function CrashFeedbackModal({ isAppCrash, sentryCrashInfo }: Props) {
  const dispatch = useAppDispatch();
  const [isOpen, setIsOpen] = useState(false);
  const [isSent, setIsSent] = useState(false);
  const [name, setName] = useState('');
  const [email, setEmail] = useState('');
  const [comments, setComments] = useState('');

  useEffect(() => {
    if (isAppCrash) setIsOpen(true);
  }, [isAppCrash]);

  const isComplete = !!name && !!email && !!comments;

  const send = () => {
    setIsSent(true);
    const event_id = sentryCrashInfo?.hint?.event_id ?? '';
    dispatch(MiscActions.miscSendCrashUserFeedback({ event_id, name, email, comments }));
  };

  return (
    <FadingModal label={TITLE} open={isOpen} style={styles.background}>
      <AboveKeyboard style={styles.place}>
        <View style={styles.card}>
          <View style={styles.head}>
            <IconButton
              icon="close"
              label="Tutup"
              size={16}
              color={colors.secondary}
              hitSlop={16}
              onPress={() => setIsOpen(false)}
              style={styles.close}
            />
            {isSent ? (
              <View style={styles.thanks}>
                <Icon name="smile" size={64} color="white" />
                <PrimaryTextBold role="status" style={styles.thanksTitle}>
                  Terima kasih atas feedback Anda
                </PrimaryTextBold>
                <PrimaryText style={[styles.text, styles.centred]}>
                  Kami akan segera melakukan pengecekan untuk meningkatkan kualitas layanan kami
                </PrimaryText>
              </View>
            ) : (
              <>
                <PrimaryTextBold role="heading" style={styles.title}>
                  {TITLE}
                </PrimaryTextBold>
                <PrimaryText style={styles.text}>
                  Sepertinya terjadi kendala pada aplikasi, mohon tinggalkan feedback agar kami
                  dapat melayani Anda dengan baik
                </PrimaryText>
              </>
            )}
          </View>
          {!isSent && (
            <ScrollView
              keyboardShouldPersistTaps="handled"
              style={styles.form}
              contentContainerStyle={styles.fields}
            >
              <TextField
                labelInside
                label="Nama"
                autoComplete="name"
                start={<Icon name="user" size={20} color={colors.primary} />}
                value={name}
                onChangeText={setName}
                style={styles.typed}
              />
              <TextField
                labelInside
                label="Email"
                autoComplete="email"
                inputMode="email"
                start={<Icon name="mail" size={20} color={colors.primary} />}
                value={email}
                onChangeText={setEmail}
                style={styles.typed}
              />
              <TextField
                labelInside
                label="Tulis Feedback Anda"
                multiline
                numberOfLines={5}
                start={
                  <View style={styles.pencil}>
                    <Icon name="pencil" size={20} color={colors.primary} />
                  </View>
                }
                value={comments}
                onChangeText={setComments}
                style={[styles.typed, styles.comments]}
              />
              <Button
                fullWidth
                title="Kirim"
                disabled={!isComplete}
                onPress={send}
                style={!isComplete && styles.off}
                textStyle={[styles.send, !isComplete && styles.offText]}
              />
            </ScrollView>
          )}
        </View>
      </AboveKeyboard>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  place: { flex: 1, justifyContent: 'center', padding: space.lg },
  card: { maxHeight: '100%', overflow: 'hidden', borderRadius: radii.md, backgroundColor: 'white' },
  head: { gap: space.sm, padding: space.lg, backgroundColor: colors.secondary },
  close: {
    position: 'absolute',
    top: space.md,
    right: space.md,
    zIndex: 1,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: 'white',
  },
  title: { paddingRight: space.xxl, color: 'white', fontSize: 16 },
  text: { color: 'white', fontSize: 14, lineHeight: 21 },
  form: { flexGrow: 0 },
  pencil: { alignSelf: 'flex-start', marginTop: space.md },
  typed: { color: 'black' },
  comments: { minHeight: 124 },
  send: { fontSize: 18 },
  off: { backgroundColor: '#E5E9F2', opacity: 1 },
  offText: { color: colors.primary },
  fields: { gap: space.md, padding: space.lg },
  thanks: { alignItems: 'center', gap: space.lg, paddingVertical: space.xl },
  thanksTitle: {
    width: dimensions.width / 2,
    color: 'white',
    fontSize: 18,
    lineHeight: 25,
    textAlign: 'center',
  },
  centred: { textAlign: 'center' },
});

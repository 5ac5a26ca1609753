import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/components/kit/controls/Button';
import Icon from '@/components/kit/icon/Icon';
import AlertModal, { ImageName } from '@/components/kit/modal/AlertModal';
import EasyModal, { type EasyModalRef } from '@/components/kit/modal/EasyModal';
import Page from '@/components/kit/page/Page';
import { showToast } from '@/components/kit/toast/toasts';
import AppConfig from '@/config/AppConfig';
import { CONNECTION_FAILURE, GENERAL_FAILURE, succeeded } from '@/library/http/outcome';
import { requests } from '@/library/http/requests';
import { SESSION_EXPIRED } from '@/library/http/session';
import { useRequest } from '@/library/http/useRequest';
import { isSafePage } from '@/library/urls';
import type { ScreenProps } from '@/navigation/params';
import { useFlag } from '@/platform/featureFlags';
import { systemAlert } from '@/platform/systemAlert';
import WebView from '@/platform/WebView';
import CreditCardActions from '@/store/creditCard';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { colors, PrimaryTextMedium, radii, SecondaryTextBold, space } from '@/theme';
import type { SavedCard } from '@/types/creditCard';
import CardFields from './CardFields';
import {
  type CardForm,
  isComplete,
  isSameCard,
  isVerified,
  maskedCard,
  shownCard,
  verificationOf,
} from './cardForm';

/** The back end hears of a verification a little later than the app. */
const WAIT = 3000;

/** Fits the bank's page to the width of the sheet. */
const FIT = `(() => {
  const meta = document.createElement('meta');
  meta.name = 'viewport';
  meta.content = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=0';
  document.head.append(meta);
})()`;

/** Adds a card, puts another one in its place, or deletes it. */
export default function EditCreditCardPage({
  navigation,
  route,
}: ScreenProps<'EditCreditCardPage'>) {
  const { option = 'add', data: saved } = route.params ?? {};
  const dispatch = useAppDispatch();
  const record = useAppSelector(({ creditCard }) => creditCard);
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const canEdit = useFlag('showAddEditCardButton');
  const sheet = useRef<EasyModalRef>(null);
  const [form, setForm] = useState<CardForm>({
    number: '',
    name: saved?.cc_name ?? '',
    month: '',
    year: '',
    cvv: '',
  });
  const cards = useRequest(requests.getSavedCards);
  const [isVerifying, setIsVerifying] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const isBusy = record.fetching || cards.fetching || isVerifying;
  const verification = record.midtrans;

  const say = (failure: string) => {
    // An expired sign-in has a modal of its own.
    if (failure === SESSION_EXPIRED) return;
    if (navigation.isFocused()) systemAlert('Oops...', failure);
    else showToast(failure);
  };

  const isThis = ({ cc_number }: SavedCard) => isSameCard(cc_number, maskedCard(form.number));

  /** The bank may have agreed on a page that was closed, or lost, before it could say so. */
  const isKept = async () => {
    if (!customerId || !verification || record.savedData?.some(isThis)) return false;
    const held = await cards.ask(customerId);
    return succeeded(held) && held.data?.data?.some(isThis) === true;
  };

  const showCards = () => {
    if (customerId) dispatch(CreditCardActions.creditCardGetSavedRequest(customerId));
    if (navigation.isFocused())
      navigation.navigate('CreditCardPage', { option, verified: maskedCard(form.number) });
  };

  const save = async () => {
    if (!customerId) return;
    if (await isKept()) return showCards();
    const replaced = option === 'edit' ? (saved?.cc_number ?? '') : undefined;
    const request = verificationOf(form, customerId, replaced);
    dispatch(
      CreditCardActions.midtransRedirectUrlRequest(request, (failure, page) => {
        if (failure !== null) say(failure);
        else if (isSafePage(page?.redirect_url)) sheet.current?.setModal(true);
        else say(GENERAL_FAILURE);
      }),
    );
  };

  const arrive = (url: string) => {
    if (isBusy || !isVerified(url, AppConfig.developmentENV === 'stg')) return;
    setIsVerifying(true);
    sheet.current?.setModal(false);
    setTimeout(() => {
      setIsVerifying(false);
      showCards();
    }, WAIT);
  };

  const lose = async () => {
    sheet.current?.setModal(false);
    if (await isKept()) showCards();
    else say(CONNECTION_FAILURE);
  };

  const remove = () => {
    if (!saved) return;
    setIsAsking(false);
    const { customer_id, cc_number } = saved;
    dispatch(
      CreditCardActions.creditCardDeleteRequest(
        { customer_id, masked_card: cc_number },
        (failure) => {
          if (failure !== null) say(failure);
          else if (navigation.isFocused()) navigation.navigate('CreditCardPage');
          else showToast('Kartu Anda sudah dihapus');
        },
      ),
    );
  };

  return (
    <Page
      scroll
      style={styles.body}
      header={<HeaderComponent back pageName="Kartu Kredit/Debit" navigation={navigation} />}
    >
      <SecondaryTextBold role="heading" style={styles.title}>
        Registrasi Kartu Kredit / Debit
      </SecondaryTextBold>
      {!canEdit && saved && (
        <View>
          <SecondaryTextBold>{saved.cc_name}</SecondaryTextBold>
          <PrimaryTextMedium>{shownCard(saved.cc_number)}</PrimaryTextMedium>
        </View>
      )}
      {canEdit && (
        <>
          <View style={styles.notice}>
            <Icon name="information-outline" color={colors.tertiary} />
            <PrimaryTextMedium style={styles.noticeText}>
              {
                'Untuk melakukan verifikasi kartu, kami akan melakukan pembayaran senilai Rp.10.000,\nyang akan langsung kami kembalikan setelah kartu terverifikasi.'
              }
            </PrimaryTextMedium>
          </View>
          <CardFields form={form} setForm={setForm} />
        </>
      )}
      <View style={styles.row}>
        {canEdit && (
          <Button
            title="Simpan"
            busy={isBusy}
            disabled={!isComplete(form)}
            onPress={save}
            fullWidth
            style={styles.half}
          />
        )}
        {option === 'edit' && (
          <Button
            title={canEdit ? '' : 'Hapus'}
            label="Hapus kartu"
            icon="trash"
            kind="outlined"
            fullWidth
            disabled={isBusy}
            onPress={() => setIsAsking(true)}
            style={canEdit ? styles.bin : styles.half}
          />
        )}
      </View>
      <EasyModal ref={sheet} close title="Verifikasi">
        {verification && (
          <WebView
            url={verification.redirect_url}
            title="Verifikasi kartu"
            script={FIT}
            isSecret
            shouldLoad={isSafePage}
            onNavigation={({ url }) => arrive(url)}
            onFailure={lose}
          />
        )}
      </EasyModal>
      <AlertModal
        modalVisible={isAsking}
        imageName={ImageName.PROFILE}
        title="Anda Yakin Ingin Menghapus Kartu?"
        onDismiss={() => setIsAsking(false)}
        buttons={[
          { buttonPrimary: true, text: 'Batal', onPress: () => setIsAsking(false) },
          { text: 'Hapus', onPress: remove },
        ]}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
  title: { fontSize: 18 },
  notice: {
    flexDirection: 'row',
    gap: space.md,
    padding: space.md,
    borderRadius: radii.md,
    backgroundColor: colors.notice,
  },
  noticeText: { flex: 1, fontSize: 12, lineHeight: 18, color: colors.secondary },
  row: { flexDirection: 'row', gap: space.md },
  half: { flex: 1 },
  bin: { paddingHorizontal: space.lg, borderColor: colors.domvelaBlue },
});

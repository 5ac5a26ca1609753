import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/kit/controls/Button';
import Icon from '@/kit/icon/Icon';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import Page from '@/kit/page/Page';
import WebPage from '@/kit/page/WebPage';
import type { ScreenProps } from '@/navigation/params';
import { useFlag } from '@/platform/featureFlags';
import { isSafePage } from '@/shop/urls';
import { colors, PrimaryTextMedium, radii, SecondaryTextBold, space } from '@/theme';
import CardFace from './CardFace';
import CardFields from './CardFields';
import { type CardForm, isComplete, nameOfCard } from './cardForm';
import { useCardChanges } from './useCardChanges';

/** Fits the bank's page to the width of the sheet. */
const FIT = `(() => {
  const meta = document.createElement('meta');
  meta.name = 'viewport';
  meta.content = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=0';
  document.head.append(meta);
})()`;

/** Adds a card, puts another one in its place, or deletes it. */
export default function EditCreditCardPage(props: ScreenProps<'EditCreditCardPage'>) {
  const { option, data: savedCard } = props.route.params ?? {};
  const canEdit = useFlag('showAddEditCardButton');
  const sheet = useRef<EasyModalRef>(null);
  const [form, setForm] = useState<CardForm>({
    number: '',
    name: savedCard?.cc_name ?? '',
    month: '',
    year: '',
    cvv: '',
  });
  const [isDeleteDialogOpen, setIsDeleteDialogOpen] = useState(false);
  const card = useCardChanges(props, form, sheet);

  return (
    <Page
      scroll
      style={styles.body}
      header={<HeaderComponent back navigation={props.navigation} />}
    >
      <SecondaryTextBold role="heading" style={styles.title}>
        Registrasi Kartu Kredit / Debit
      </SecondaryTextBold>
      {!canEdit && savedCard && <CardFace card={savedCard} />}
      {canEdit && (
        <>
          {savedCard && <PrimaryTextMedium>{nameOfCard(savedCard)}</PrimaryTextMedium>}
          <View style={styles.notice}>
            <Icon name="information-outline" color={colors.tertiary} />
            <PrimaryTextMedium style={styles.noticeText}>
              {
                'Untuk melakukan verifikasi kartu, kami akan melakukan pembayaran senilai Rp.10.000,\nyang akan langsung kami kembalikan setelah kartu terverifikasi.'
              }
            </PrimaryTextMedium>
          </View>
          <CardFields
            form={form}
            onChange={(changed) => setForm((before) => ({ ...before, ...changed }))}
          />
        </>
      )}
      <View style={styles.row}>
        {canEdit && (
          <Button
            title="Simpan"
            busy={card.isBusy}
            disabled={!isComplete(form)}
            onPress={card.save}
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
            disabled={card.isBusy}
            onPress={() => setIsDeleteDialogOpen(true)}
            style={canEdit ? styles.bin : styles.half}
          />
        )}
      </View>
      <EasyModal
        ref={sheet}
        close
        isWebPage
        title="Verifikasi"
        closeMethod={card.close}
        onClosed={card.close}
      >
        {card.verification && (
          <WebPage
            url={card.verification.redirect_url}
            title="Verifikasi kartu"
            script={FIT}
            isSecret
            shouldLoad={isSafePage}
            onNavigation={({ url }) => card.finishIfVerified(url)}
            onFailure={card.handlePageFailure}
          />
        )}
      </EasyModal>
      <AlertModal
        modalVisible={isDeleteDialogOpen}
        imageName={ImageName.PROFILE}
        title="Anda Yakin Ingin Menghapus Kartu?"
        message={savedCard && nameOfCard(savedCard)}
        onDismiss={() => setIsDeleteDialogOpen(false)}
        buttons={[
          { buttonPrimary: true, text: 'Batal', onPress: () => setIsDeleteDialogOpen(false) },
          {
            text: 'Hapus',
            onPress: () => {
              setIsDeleteDialogOpen(false);
              card.remove();
            },
          },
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

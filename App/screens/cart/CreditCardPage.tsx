import { useEffect, useEffectEvent, useState } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/kit/controls/Button';
import Icon from '@/kit/icon/Icon';
import { useRefreshControl } from '@/kit/list/useRefreshControl';
import BlocksLoading from '@/kit/loading/BlocksLoading';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import FailureView from '@/kit/page/FailureView';
import Page from '@/kit/page/Page';
import { useLastValue } from '@/kit/page/useLastValue';
import type { CardOption, ScreenProps } from '@/navigation/params';
import { useFlag } from '@/platform/featureFlags';
import CreditCardActions from '@/store/creditCard';
import { useAppDispatch, useAppSelector, useLoad } from '@/store/hooks';
import {
  colors,
  dimensions,
  dropBreaksIfScaled,
  PrimaryText,
  PrimaryTextMedium,
  radii,
  SecondaryTextBold,
  SecondaryTextMedium,
  space,
} from '@/theme';
import type { SavedCard } from '@/types/creditCard';
import { isSameCard, nameOfCard, shownCard } from './cardForm';

const MAX_CARDS = 4;
const EMPTY_WIDTH = dimensions.width * 0.7;

const logos: Partial<Record<string, ImageSourcePropType>> = {
  MASTERCARD: require('@/assets/images/bankInstallment/mastercard.webp'),
  VISA: require('@/assets/images/bankInstallment/visa.webp'),
  JCB: require('@/assets/images/bankInstallment/jcb.webp'),
};

function CardRow({ card, onPress }: { card: SavedCard; onPress: () => void }) {
  const logo = entryOf(logos, card.cc_brand);
  return (
    <Pressable role="button" aria-label={nameOfCard(card)} onPress={onPress} style={styles.card}>
      <View style={styles.logo}>{logo && <Image source={logo} style={styles.logoPicture} />}</View>
      <View style={styles.cardTexts}>
        <SecondaryTextBold numberOfLines={1}>{card.cc_name}</SecondaryTextBold>
        <PrimaryTextMedium style={styles.text}>{shownCard(card.cc_number)}</PrimaryTextMedium>
      </View>
      <Icon name="chevron-right" />
    </Pressable>
  );
}

/** The cards that the shopper has saved for payments. */
export default function CreditCardPage({ navigation, route }: ScreenProps<'CreditCardPage'>) {
  const { option, verified } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { fetching, savedData } = useAppSelector(({ creditCard }) => creditCard);
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const canAdd = useFlag('showAddEditCardButton');

  const ask = useLoad();
  const load = () => customerId && ask(CreditCardActions.creditCardGetSavedRequest(customerId));
  const refreshControl = useRefreshControl(load);
  const loadFirst = useEffectEvent(load);
  const [isRequested, setIsRequested] = useState(false);
  useEffect(() => {
    if (!customerId) return;
    loadFirst();
    setIsRequested(true);
  }, [customerId]);

  const open = (cardOption: CardOption, data?: SavedCard) => {
    dispatch(CreditCardActions.creditCardReset());
    navigation.navigate('EditCreditCardPage', { option: cardOption, data });
  };
  const add = () => open('add');

  const isLoading = fetching || !isRequested;
  // A refused list may only mean that there is no card yet, unless one was just registered.
  const mayBeNone = !!customerId && !isLoading && !verified;
  const count = savedData?.length ?? 0;
  const isFull = count >= MAX_CARDS;
  const isSaved =
    !verified || savedData?.some(({ cc_number }) => isSameCard(cc_number, verified)) === true;
  const outcome = option && !fetching && (savedData || !verified) ? option : null;
  const shownOutcome = useLastValue(outcome && (isSaved ? outcome : 'unsaved'));
  const close = () => navigation.setParams({ option: null, verified: undefined });

  return (
    <Page
      scroll
      refreshControl={refreshControl}
      style={styles.body}
      header={<HeaderComponent back navigation={navigation} />}
      footer={
        canAdd &&
        (savedData || mayBeNone) && (
          <Button
            fullWidth
            title={isFull ? 'Kartu Debit/Kredit Penuh' : 'Tambah Kartu'}
            disabled={isFull}
            onPress={add}
            style={isFull && styles.full}
          />
        )
      }
    >
      {customerId && !savedData ? (
        isLoading ? (
          <BlocksLoading height={74} />
        ) : (
          <FailureView onRetry={load} />
        )
      ) : count > 0 ? (
        <>
          {count === MAX_CARDS && (
            <PrimaryTextMedium style={[styles.text, styles.centred]}>
              Kartu kredit telah mencapai jumlah maksimum, silakan ubah/hapus data kartu yang
              tersimpan.
            </PrimaryTextMedium>
          )}
          {savedData?.map((card) => (
            <CardRow key={card.cc_number} card={card} onPress={() => open('edit', card)} />
          ))}
        </>
      ) : (
        <View style={styles.middle}>
          <Image
            source={require('@/assets/images/domvela/empty_cc.webp')}
            style={styles.emptyPicture}
          />
          <SecondaryTextMedium style={styles.centred}>
            {dropBreaksIfScaled('Belum ada kartu kredit atau debit\nyang terdaftar.')}
          </SecondaryTextMedium>
          <PrimaryText style={[styles.text, styles.centred]}>
            {dropBreaksIfScaled(
              'Daftarkan kartu kredit atau debit Anda\nuntuk mempermudah transaksi',
            )}
          </PrimaryText>
          {canAdd && <Button title="Tambah" onPress={add} />}
        </View>
      )}
      <AlertModal
        modalVisible={outcome !== null}
        {...(shownOutcome === 'unsaved'
          ? {
              title: 'Kartu Belum Tersimpan',
              message:
                'Bank belum memverifikasi kartu Anda. Periksa daftar ini beberapa saat lagi, sebelum Anda mendaftarkannya kembali.',
            }
          : {
              imageName: ImageName.SUCCESS_SAVED_CC,
              title:
                shownOutcome === 'edit' ? 'Kartu Berhasil Diganti' : 'Kartu Berhasil Ditambahkan',
            })}
        onDismiss={close}
        buttons={[{ buttonPrimary: true, text: 'Ok', onPress: close }]}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.md, padding: space.lg },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.md },
  text: { fontSize: 13, lineHeight: 19 },
  centred: { textAlign: 'center' },
  full: { backgroundColor: '#919199', opacity: 1 },
  emptyPicture: { width: EMPTY_WIDTH, height: (EMPTY_WIDTH * 155) / 272 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.lg,
    padding: space.lg,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.md,
  },
  logo: { width: 40, height: 40 },
  logoPicture: { width: 40, height: 40, resizeMode: 'contain' },
  cardTexts: { flex: 1, gap: space.xs },
});

import { type RefObject, useState } from 'react';
import { Keyboard } from 'react-native';
import { pause } from '@/basics/clock';
import AppConfig from '@/config/AppConfig';
import { SESSION_EXPIRED } from '@/http/expiredSession';
import { CONNECTION_FAILURE, GENERAL_FAILURE, succeeded } from '@/http/outcome';
import { invalidateTags } from '@/http/tags';
import { useRequest } from '@/http/useRequest';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { canObserveNavigation } from '@/platform/canObserveNavigation';
import { showAlert } from '@/platform/showAlert';
import { requests } from '@/shop/requests';
import { isSafePage } from '@/shop/urls';
import CreditCardActions from '@/store/creditCard';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { SavedCard } from '@/types/creditCard';
import { type CardForm, hasBankFinished, isSameCard, maskedCard, verificationOf } from './cardForm';

/** The back end learns of a verification a little later than the app. */
const WAIT = 3000;

/** Lets the bank verify the typed card, or deletes the saved one. */
export function useCardChanges(
  { navigation, route }: ScreenProps<'EditCreditCardPage'>,
  form: CardForm,
  /** Shows the bank's page. */
  sheet: RefObject<EasyModalRef | null>,
) {
  const { option = 'add', data: savedCard } = route.params ?? {};
  const dispatch = useAppDispatch();
  const record = useAppSelector(({ creditCard }) => creditCard);
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const cards = useRequest(requests.getSavedCards);
  const [isVerifying, setIsVerifying] = useState(false);
  const isBusy = record.fetching || cards.fetching || isVerifying;
  const verification = record.midtrans;
  const { isHere, whenHere, tellIfGone } = useMessages();

  const say = (failure: string) => {
    // An expired sign-in has a modal of its own.
    if (isHere() && failure !== SESSION_EXPIRED) showAlert('Oops...', failure);
    else tellIfGone(failure);
  };

  const isTypedCard = ({ cc_number }: SavedCard) => isSameCard(cc_number, maskedCard(form.number));

  /** The bank may have verified the card, though its page was closed early or failed to load. */
  const wasSavedMeanwhile = async () => {
    if (!verification || !customerId || record.savedData?.some(isTypedCard)) return false;
    const cardsResponse = await cards.ask(customerId);
    return succeeded(cardsResponse) && cardsResponse.data?.data?.some(isTypedCard) === true;
  };

  /** Opens the list of cards, which shows the outcome. */
  const showCards = () => {
    if (!isHere()) invalidateTags(['cards']);
    whenHere(() => {
      if (!customerId) return;
      dispatch(CreditCardActions.creditCardGetSavedRequest(customerId));
      navigation.navigate('CreditCardPage', { option, verified: maskedCard(form.number) });
    });
  };

  const save = async () => {
    if (!customerId) return;
    // A tap selects the CVV only if its field hasn't kept the focus.
    Keyboard.dismiss();
    if (await wasSavedMeanwhile()) return showCards();
    const replacedNumber = option === 'edit' ? (savedCard?.cc_number ?? '') : undefined;
    const request = verificationOf(form, customerId, replacedNumber);
    dispatch(
      CreditCardActions.midtransRedirectUrlRequest(request, (failure, page) => {
        if (failure !== null) say(failure);
        else if (!isSafePage(page?.redirect_url)) say(GENERAL_FAILURE);
        else sheet.current?.setModal(true);
      }),
    );
  };

  const waitForBackEnd = async () => {
    setIsVerifying(true);
    await pause(WAIT);
    setIsVerifying(false);
  };

  const finishIfVerified = async (url: string) => {
    if (isBusy || !hasBankFinished(url, AppConfig.developmentENV === 'stg')) return;
    sheet.current?.setModal(false);
    await waitForBackEnd();
    showCards();
  };

  /** If the app can't observe the bank's page, its closing is the only sign that it may be done. */
  const close = async () => {
    if (!verification || canObserveNavigation(verification.redirect_url)) return;
    await waitForBackEnd();
    if (await wasSavedMeanwhile()) showCards();
  };

  const handlePageFailure = async () => {
    sheet.current?.setModal(false);
    if (await wasSavedMeanwhile()) showCards();
    else say(CONNECTION_FAILURE);
  };

  const remove = () => {
    if (!savedCard) return;
    const { customer_id, cc_number } = savedCard;
    dispatch(
      CreditCardActions.creditCardDeleteRequest(
        { customer_id, masked_card: cc_number },
        (failure) => {
          if (failure !== null) return say(failure);
          tellIfGone('Kartu Anda sudah dihapus');
          whenHere(() => navigation.navigate('CreditCardPage'));
        },
      ),
    );
  };

  return { isBusy, verification, save, finishIfVerified, handlePageFailure, close, remove };
}

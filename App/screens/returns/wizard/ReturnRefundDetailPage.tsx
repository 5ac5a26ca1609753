import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import HeaderComponent from '@/components/header/HeaderComponent';
import { leave } from '@/components/header/leave';
import AppConfig from '@/config/AppConfig';
import Button from '@/kit/controls/Button';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import Page from '@/kit/page/Page';
import { usePersistedState } from '@/kit/page/persistedState';
import { useMessages } from '@/kit/page/useMessages';
import Card from '@/kit/section/Card';
import type { ScreenProps } from '@/navigation/params';
import { openExternal } from '@/platform/openExternal';
import { measurement } from '@/shop/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReturnHandlerActions from '@/store/returnHandler';
import ReturnRefundActions from '@/store/returnRefund';
import { useChange } from '@/store/useChange';
import { space } from '@/theme';
import InfoNote from '../InfoNote';
import ReturnHead from '../ReturnHead';
import { emptyDraft, estimateLines, isStepComplete, type Photos, requestOf } from './drafts';
import PhotoStep from './steps/PhotoStep';
import { SUMMARY, stepAt } from './steps/steps';
import { toFinishPage } from './toFinishPage';

/**
 * Asks for the reason, the photos and the method of each returned product, then sends the return
 * request.
 */
export default function ReturnRefundDetailPage({
  navigation,
}: ScreenProps<'ReturnRefundDetailPage'>) {
  const dispatch = useAppDispatch();
  const { products, invoices, address, images, fetchingImageUrl } = useAppSelector(
    (state) => state.returnHandler,
  );
  const { data, customerEmail, estimationData, fetchingEstimation } = useAppSelector(
    (state) => state.returnRefund,
  );
  const [step, setStep] = usePersistedState('step', () => 0);
  const [drafts, setDrafts] = usePersistedState('drafts', () => products.map(() => emptyDraft));
  const [photos, setPhotos] = usePersistedState<Photos>('photos', () => ({}));
  const { state, send, next } = useChange(ReturnRefundActions.submitReturnRefundRequest);
  const { snackbar, tell, tellIfGone } = useMessages();
  // The store holds only the newest photo, so the page collects them.
  if (images && entryOf(photos, images.id) !== images)
    setPhotos({ ...photos, [images.id]: images });

  const returnDrafts = { products, drafts, photos };
  const requestEstimate = useEffectEvent((shownStep: number) => {
    if (shownStep !== SUMMARY) return;
    dispatch(ReturnRefundActions.initEstimationData());
    dispatch(ReturnRefundActions.getEstimationRequest(estimateLines(returnDrafts)));
  });
  useEffect(() => requestEstimate(step), [step]);
  useEffect(() => {
    dispatch(ReturnRefundActions.returnMethodRequest());
    dispatch(ReturnRefundActions.getReasonDataRequest());
    return () => {
      dispatch(ReturnHandlerActions.initImage());
    };
  }, [dispatch]);

  const { title, Step, notes = [], warning } = stepAt(step);
  const isLast = step === SUMMARY;
  const isSent = state === 'sending' || state === 'done';
  // The request can't be changed afterwards, so the shopper has to see the whole summary first.
  const isSeen = !fetchingEstimation;
  // If a photo that was taken again doesn't upload, only its step says so.
  const isUploading = Step === PhotoStep && fetchingImageUrl;
  const isReady = isStepComplete(step, returnDrafts) && !isUploading && (isSeen || !isLast);

  const goBack = () => {
    if (step) setStep(step - 1);
    else leave(navigation);
  };

  const submit = (orderNo: string) => {
    const request = requestOf(returnDrafts, {
      orderNo,
      customerEmail,
      address,
      invoices,
      estimates: estimationData,
    });
    send(request, (failure) => {
      if (failure) {
        tell(failure, 'error', 1000);
        return;
      }
      measurement.logEvent('refund', { transaction_id: orderNo });
      tellIfGone('Pengajuan pengembalian Anda telah terkirim');
      next(() => navigation.dispatch(toFinishPage));
    });
  };

  return (
    <Page
      scroll
      part={title}
      snackbar={snackbar}
      style={styles.body}
      header={<HeaderComponent back navigation={navigation} />}
      footer={
        <DoubleTapGuard step={step} style={styles.buttons}>
          <Button
            fullWidth
            kind="outlined"
            title="Kembali"
            label={step ? 'Kembali ke langkah sebelumnya' : 'Kembali'}
            onPress={goBack}
            style={styles.button}
          />
          <Button
            fullWidth
            title={isSent ? 'Sedang diproses' : 'Selanjutnya'}
            disabled={!isReady || isSent}
            onPress={() => (isLast ? data && submit(data.order_no) : setStep(step + 1))}
            style={styles.button}
          />
        </DoubleTapGuard>
      }
    >
      <ReturnHead products={products} step={step} title={title} />
      {isLast && (
        <Button
          kind="outlined"
          title="Syarat & Ketentuan"
          onPress={() => openExternal(AppConfig.returnURL)}
        />
      )}
      {notes.map((note) => (
        <InfoNote key={note} text={note} />
      ))}
      {warning && <InfoNote strong={warning} />}
      {products.map((product, index) => (
        <Card key={product.sales_order_item_id}>
          <Step
            product={product}
            index={index}
            draft={drafts[index] ?? emptyDraft}
            onChange={(change) =>
              setDrafts((before) =>
                before.map((draft, draftIndex) =>
                  draftIndex === index
                    ? {
                        ...draft,
                        ...change,
                        packaging: { ...draft.packaging, ...change.packaging },
                      }
                    : draft,
                ),
              )
            }
            photos={photos}
          />
        </Card>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
  buttons: { flexDirection: 'row', gap: space.md },
  button: { flex: 1 },
});

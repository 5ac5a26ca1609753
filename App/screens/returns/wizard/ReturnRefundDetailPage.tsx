import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/components/kit/controls/Button';
import Page from '@/components/kit/page/Page';
import type { SnackbarRef } from '@/components/kit/page/Snackbar';
import Card from '@/components/kit/section/Card';
import { showToast } from '@/components/kit/toast/toasts';
import AppConfig from '@/config/AppConfig';
import { measurement } from '@/library/analytics';
import type { ScreenProps } from '@/navigation/params';
import { openExternal } from '@/platform/openExternal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReturnHandlerActions from '@/store/returnHandler';
import ReturnRefundActions from '@/store/returnRefund';
import { space } from '@/theme';
import InfoNote from '../InfoNote';
import ReturnHead from '../ReturnHead';
import { emptyDraft, estimateLines, isStepComplete, type Photos, requestOf } from './drafts';
import { finished, isChoiceOpen } from './finished';
import { SUMMARY, stepAt } from './steps/steps';

/** Asks what has to be known of each product that goes back, and sends the return. */
export default function ReturnRefundDetailPage({
  navigation,
}: ScreenProps<'ReturnRefundDetailPage'>) {
  const dispatch = useAppDispatch();
  const { products, invoices, address, images } = useAppSelector((state) => state.returnHandler);
  const { data, customerEmail, estimationData, fetchingEstimation } = useAppSelector(
    (state) => state.returnRefund,
  );
  const [step, setStep] = useState(0);
  const [drafts, setDrafts] = useState(() => products.map(() => emptyDraft));
  const [photos, setPhotos] = useState<Photos>({});
  const [isSending, setIsSending] = useState(false);
  const snackbar = useRef<SnackbarRef>(null);
  // The store knows only the newest photo.
  if (images && photos[images.id] !== images) setPhotos({ ...photos, [images.id]: images });

  useEffect(() => {
    dispatch(ReturnRefundActions.returnMethodRequest());
    dispatch(ReturnRefundActions.getReasonDataRequest());
    return () => {
      dispatch(ReturnHandlerActions.initImage());
    };
  }, [dispatch]);

  const all = { products, drafts, photos };
  const { title, Step, notes = [], warning } = stepAt(step);
  const isLast = step === SUMMARY;
  const isReady = isStepComplete(step, all) && !(isLast && fetchingEstimation);

  const goTo = (next: number) => {
    setStep(next);
    if (next !== SUMMARY) return;
    dispatch(ReturnRefundActions.initEstimationData());
    dispatch(ReturnRefundActions.getEstimationRequest(estimateLines(all)));
  };

  const send = (orderNo: string) => {
    const request = requestOf(all, {
      orderNo,
      customerEmail,
      address,
      invoices,
      estimates: estimationData,
    });
    setIsSending(true);
    dispatch(
      ReturnRefundActions.submitReturnRefundRequest(request, (failure) => {
        setIsSending(false);
        if (!failure) measurement.logEvent('refund', { transaction_id: orderNo });
        // Without its bar the page was left meanwhile.
        if (!snackbar.current) {
          showToast(failure ?? 'Pengajuan pengembalian Anda telah terkirim');
          if (failure || !isChoiceOpen(navigation.getState(), orderNo)) return;
          // The choice begins anew, with what is still to be returned.
          dispatch(ReturnRefundActions.initReturnRefundData());
          dispatch(ReturnRefundActions.orderDataRequest(orderNo, customerEmail));
        } else if (failure) snackbar.current.call(failure, 'error', 1000);
        else navigation.dispatch(finished);
      }),
    );
  };

  return (
    <Page
      scroll
      part={title}
      snackbar={snackbar}
      style={styles.body}
      header={<HeaderComponent back pageName="Pengembalian Barang" navigation={navigation} />}
      footer={
        <View style={styles.buttons}>
          <Button
            kind="outlined"
            title="Kembali"
            label={step ? 'Kembali ke langkah sebelumnya' : 'Kembali'}
            onPress={() => (step ? goTo(step - 1) : navigation.goBack())}
            style={styles.button}
          />
          <Button
            title={isSending ? 'Sedang diproses' : 'Selanjutnya'}
            disabled={!isReady || isSending}
            onPress={() => (isLast ? data && send(data.order_no) : goTo(step + 1))}
            style={styles.button}
          />
        </View>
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
            onChange={(draft) =>
              setDrafts((before) => before.map((one, at) => (at === index ? draft : one)))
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

import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import { usePull } from '@/components/kit/list/usePull';
import Answer from '@/components/kit/page/Answer';
import EmptyView from '@/components/kit/page/EmptyView';
import Page from '@/components/kit/page/Page';
import type { SnackbarRef } from '@/components/kit/page/Snackbar';
import Card from '@/components/kit/section/Card';
import type { ScreenProps } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReturnRefundActions from '@/store/returnRefund';
import { space } from '@/theme';
import ReturnUploadedPhotos from './photos/ReturnUploadedPhotos';
import ReturnStatusCard from './ReturnStatusCard';
import ReturnStatusSteps from './ReturnStatusSteps';

/** How far each return of an order has come. */
export default function ReturnRefundStatusPage({
  navigation,
  route,
}: ScreenProps<'ReturnRefundStatusPage'>) {
  const { order_id = '', email = '' } = route.params?.orderData ?? {};
  const dispatch = useAppDispatch();
  const { statusReturn, fetchingStatusReturn, errStatusReturn } = useAppSelector(
    (state) => state.returnRefund,
  );
  const [isAnswered, setIsAnswered] = useState(false);
  const snackbar = useRef<SnackbarRef>(null);

  const load = useCallback(
    () =>
      new Promise<string | null>((resolve) => {
        const onAnswer = (failure: string | null) => {
          setIsAnswered(true);
          resolve(failure);
        };
        dispatch(ReturnRefundActions.userStatusReturnRequest(order_id, email, onAnswer));
      }),
    [dispatch, order_id, email],
  );
  useEffect(() => {
    load();
  }, [load]);
  const pull = usePull(async () => {
    const failure = await load();
    if (failure) snackbar.current?.call(failure, 'error');
  });

  // The store may still hold those of another order.
  const own = statusReturn?.filter(({ order_no }) => order_no === order_id) ?? [];
  const isKnown = own.length > 0 || (isAnswered && !fetchingStatusReturn && !errStatusReturn);
  return (
    <Page
      scroll
      snackbar={snackbar}
      refreshControl={pull}
      style={styles.body}
      header={<HeaderComponent back pageName="Status Pengembalian" navigation={navigation} />}
    >
      <Answer
        data={isKnown ? own : null}
        error={errStatusReturn}
        fetching={fetchingStatusReturn}
        onRetry={load}
        isEmpty={(requests) => !requests.length}
        empty={<EmptyView text="Belum ada pengajuan pengembalian untuk pesanan ini." />}
      >
        {(requests) =>
          requests.map((request) => (
            <Card key={request.refund_no}>
              <View style={styles.steps}>
                <ReturnStatusSteps status={request.status} criteriaId={request.criteria_id} />
              </View>
              <ReturnStatusCard request={request} />
              <ReturnUploadedPhotos request={request} />
            </Card>
          ))
        }
      </Answer>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
  // Their labels need the width of the whole card.
  steps: { marginHorizontal: -space.lg },
});

import { useCallback, useEffect } from 'react';
import type { ScreenProps } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReceiptActions from '@/store/orderOffline';
import JobStatusPage from './JobStatusPage';

/** One delivery of a purchase in a store. */
export default function OrderOfflineDeliveryStatus({
  navigation,
  route,
}: ScreenProps<'OrderOfflineDeliveryStatus'>) {
  const { noTrans = '', jobId = '', siteId = '' } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { deliveryStatus, successDeliveryStatus, errDeliveryStatus } = useAppSelector(
    ({ orderOffline }) => orderOffline,
  );

  const load = useCallback(
    () => dispatch(ReceiptActions.deliveryStatusRequest(noTrans, jobId, siteId)),
    [dispatch, noTrans, jobId, siteId],
  );
  useEffect(() => {
    load();
    return () => {
      dispatch(ReceiptActions.deliveryStatusInit());
    };
  }, [dispatch, load]);

  return (
    <JobStatusPage
      isDelivery
      navigation={navigation}
      status={deliveryStatus}
      success={successDeliveryStatus}
      error={errDeliveryStatus}
      onRefresh={load}
    />
  );
}

import { useCallback, useEffect } from 'react';
import type { ScreenProps } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ReceiptActions from '@/store/orderOffline';
import JobStatusPage from './JobStatusPage';

const POSITION_EVERY = 30_000;

/** One installation of a purchase in a store, with the installer on the map. */
export default function OrderOfflineInstallationStatus({
  navigation,
  route,
}: ScreenProps<'OrderOfflineInstallationStatus'>) {
  const { noTrans = '', jobId = '' } = route.params ?? {};
  const dispatch = useAppDispatch();
  const record = useAppSelector(({ orderOffline }) => orderOffline);

  const locate = useCallback(
    () => dispatch(ReceiptActions.installerLocationRequest(noTrans, jobId)),
    [dispatch, noTrans, jobId],
  );
  const load = useCallback(() => {
    dispatch(ReceiptActions.installationStatusRequest(noTrans, jobId));
    locate();
  }, [dispatch, noTrans, jobId, locate]);

  useEffect(() => {
    load();
    const timer = setInterval(locate, POSITION_EVERY);
    return () => {
      clearInterval(timer);
      dispatch(ReceiptActions.installationStatusInit());
      dispatch(ReceiptActions.installerLocationInit());
    };
  }, [dispatch, load, locate]);

  return (
    <JobStatusPage
      navigation={navigation}
      status={record.installationStatus}
      success={record.successInstallationStatus}
      error={record.errInstallationStatus}
      installer={record.installerLocation}
      onRefresh={load}
    />
  );
}

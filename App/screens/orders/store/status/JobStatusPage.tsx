import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { AppNavigationObject } from '@/navigation/params';
import type { DeliveryOrderStatus, InstallerLocation } from '@/types/receipt';
import NoJobs from '../jobs/NoJobs';
import JobDetail from './JobDetail';
import JobLoading from './JobLoading';
import StatusActionButtons from './StatusActionButtons';

interface Props {
  navigation: AppNavigationObject;
  isDelivery?: boolean;
  status: DeliveryOrderStatus | null;
  /** The request has succeeded, perhaps without a status. */
  success: boolean;
  error: string | null;
  installer?: InstallerLocation | null;
  onRefresh: () => void;
}

/** The page of one delivery or one installation. */
export default function JobStatusPage({
  navigation,
  isDelivery = false,
  status,
  success,
  error,
  installer,
  onRefresh,
}: Props) {
  const { snackbar, tell } = useMessages();
  return (
    <Page
      scroll
      snackbar={snackbar}
      header={<HeaderComponent back navigation={navigation} />}
      footer={
        status && (
          <StatusActionButtons isDelivery={isDelivery} onRefresh={onRefresh} onMessage={tell} />
        )
      }
    >
      {status ? (
        <JobDetail isDelivery={isDelivery} status={status} installer={installer} />
      ) : success || error !== null ? (
        <NoJobs isDelivery={isDelivery} error={error} onRefresh={onRefresh} />
      ) : (
        <JobLoading />
      )}
    </Page>
  );
}

import FailureView from '@/kit/page/FailureView';
import CampaignLoading from './CampaignLoading';
import MissingCampaign from './MissingCampaign';

interface Props {
  /** Why the campaign isn't there; empty while it is on its way. */
  error: string;
  /** There is no such campaign. */
  isRefused?: boolean;
  onRetry: () => void;
}

/** Stands in the place of a campaign that is loading or has failed. */
export default function CampaignWait({ error, isRefused, onRetry }: Props) {
  if (!error) return <CampaignLoading />;
  return isRefused ? <MissingCampaign /> : <FailureView error={error} onRetry={onRetry} />;
}

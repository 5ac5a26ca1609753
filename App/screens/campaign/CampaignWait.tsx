import FailureView from '@/components/kit/page/FailureView';
import CampaignLoading from './CampaignLoading';
import MissingCampaign from './MissingCampaign';

interface Props {
  /** Why the campaign isn't there; empty while it is on its way. */
  error: string;
  /** There is no such campaign. */
  isRefused?: boolean;
  onRetry: () => void;
}

/** In the place of a campaign until it is there. */
export default function CampaignWait({ error, isRefused, onRetry }: Props) {
  if (!error) return <CampaignLoading />;
  return isRefused ? <MissingCampaign /> : <FailureView error={error} onRetry={onRetry} />;
}

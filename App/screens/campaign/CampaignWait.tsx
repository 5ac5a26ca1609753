import FailureView from '@/kit/page/FailureView';
import CampaignLoading from './CampaignLoading';
import MissingCampaign from './MissingCampaign';

interface Props {
  /** Why the campaign couldn't be loaded; empty while it is loading. */
  error: string;
  /** There is no such campaign. */
  isRefused?: boolean;
  onRetry: () => void;
}

/** Shown in place of a campaign that is loading or has failed to load. */
export default function CampaignWait({ error, isRefused, onRetry }: Props) {
  if (!error) return <CampaignLoading />;
  return isRefused ? <MissingCampaign /> : <FailureView error={error} onRetry={onRetry} />;
}

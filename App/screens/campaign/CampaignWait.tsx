import FailureView from '@/components/kit/page/FailureView';
import { CONNECTION_FAILURE } from '@/library/http/outcome';
import CampaignLoading from './CampaignLoading';
import MissingCampaign from './MissingCampaign';

interface Props {
  /** Why the campaign isn't there; empty while it is on its way. */
  error: string;
  onRetry: () => void;
}

/** In the place of a campaign until it is there. */
export default function CampaignWait({ error, onRetry }: Props) {
  if (!error) return <CampaignLoading />;
  return error === CONNECTION_FAILURE ? <FailureView onRetry={onRetry} /> : <MissingCampaign />;
}

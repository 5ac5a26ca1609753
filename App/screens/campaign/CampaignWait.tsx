import Lottie from '@/components/kit/animation/Lottie';
import FailureView from '@/components/kit/page/FailureView';
import { CONNECTION_FAILURE } from '@/library/http/outcome';
import MissingCampaign from './MissingCampaign';

interface Props {
  /** Why the campaign isn't there; empty while it is on its way. */
  error: string;
  onRetry: () => void;
}

/** In the place of a campaign until it is there. */
export default function CampaignWait({ error, onRetry }: Props) {
  if (!error) return <Lottie fullscreen />;
  return error === CONNECTION_FAILURE ? <FailureView onRetry={onRetry} /> : <MissingCampaign />;
}

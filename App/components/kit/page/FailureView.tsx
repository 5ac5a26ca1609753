import { CONNECTION_FAILURE } from '@/library/http/outcome';
import EmptyView from './EmptyView';

interface Props {
  /** What the back end has said; without it the connection is to blame. */
  error?: string | null;
  onRetry: () => void;
}

const picture = require('@/assets/images/offline.webp');

/** In the place of what could not be loaded: why, and the way to ask again. */
export default function FailureView({ error, onRetry }: Props) {
  return (
    <EmptyView
      picture={picture}
      text={error || CONNECTION_FAILURE}
      action={{ title: 'Coba Lagi', onPress: onRetry }}
    />
  );
}

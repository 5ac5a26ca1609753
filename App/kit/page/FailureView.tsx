import { CONNECTION_FAILURE } from '@/http/outcome';
import EmptyView from './EmptyView';

interface Props {
  /** The back end's own text. Without it, the view speaks of the connection. */
  error?: string | null;
  onRetry: () => void;
}

const picture = require('@/assets/images/offline.webp');

/** Says why something could not be loaded, and offers to try again. */
export default function FailureView({ error, onRetry }: Props) {
  return (
    <EmptyView
      picture={picture}
      text={error || CONNECTION_FAILURE}
      role="alert"
      action={{ title: 'Coba Lagi', onPress: onRetry }}
    />
  );
}

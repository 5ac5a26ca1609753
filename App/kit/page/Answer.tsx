import type { ReactNode } from 'react';
import CardsLoading from '../loading/CardsLoading';
import { useHasMounted } from '../loading/useHasMounted';
import FailureView from './FailureView';

interface Props<Data> {
  /** The requested data; null or undefined until it is loaded. */
  data: Data | null | undefined;
  /** Why the newest request failed. */
  error?: string | null;
  fetching?: boolean;
  onRetry: () => void;
  /** Shaped like the content, so that nothing moves when it appears; `CardsLoading` by default. */
  loading?: ReactNode;
  isEmpty?: (data: Data) => boolean;
  /** Mostly an `EmptyView`, for an answer that holds nothing. */
  empty?: ReactNode;
  children: (data: Data) => ReactNode;
}

const cards = <CardsLoading />;

/** Shows requested data in each of its four states: loading, failed, empty, loaded. */
export default function Answer<Data>({
  data,
  error,
  fetching,
  onRetry,
  loading = cards,
  isEmpty,
  empty = null,
  children,
}: Props<Data>) {
  // A screen loads its data again when it opens: its first render must not show an earlier failure.
  const isRequested = useHasMounted();
  if (data === null || data === undefined)
    return error && !fetching && isRequested ? (
      <FailureView error={error} onRetry={onRetry} />
    ) : (
      loading
    );
  return isEmpty?.(data) ? empty : children(data);
}

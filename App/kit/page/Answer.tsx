import type { ReactNode } from 'react';
import CardsLoading from '../loading/CardsLoading';
import { useIsDrawn } from '../loading/useIsDrawn';
import FailureView from './FailureView';

interface Props<Data> {
  /** What was asked for; null or undefined as long as it isn't there. */
  data: Data | null | undefined;
  /** Why the newest request failed. */
  error?: string | null;
  fetching?: boolean;
  onRetry: () => void;
  /** Shaped like what is coming, so that nothing moves when it does; rows of cards without it. */
  loading?: ReactNode;
  isEmpty?: (data: Data) => boolean;
  /** Mostly an `EmptyView`, for an answer that holds nothing. */
  empty?: ReactNode;
  children: (data: Data) => ReactNode;
}

const cards = <CardsLoading />;

/** What was asked for, in each of its four states: on its way, failed, empty, there. */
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
  // Who opens a screen is asking again, whatever came of it on the last visit.
  const isAsked = useIsDrawn();
  if (data === null || data === undefined)
    return error && !fetching && isAsked ? (
      <FailureView error={error} onRetry={onRetry} />
    ) : (
      loading
    );
  return isEmpty?.(data) ? empty : children(data);
}

import EmptyView from '@/components/kit/page/EmptyView';
import FailureView from '@/components/kit/page/FailureView';
import { CONNECTION_FAILURE } from '@/library/http/outcome';

interface Props {
  /** What the back end has said, or that it was not reached. */
  error: string | null;
  onRetry: () => void;
}

const picture = require('@/assets/images/domvela/empty_order_result.webp');

/** In the place of an order that could not be had. */
export default function MissingOrder({ error, onRetry }: Props) {
  if (error === CONNECTION_FAILURE) return <FailureView onRetry={onRetry} />;
  return (
    <EmptyView
      picture={picture}
      title="Order Tidak ditemukan"
      text="Periksa kembali nomor pesanan dan email Anda."
      action={{ title: 'Coba Lagi', onPress: onRetry }}
    />
  );
}

import EmptyView from '@/kit/page/EmptyView';

const picture = require('@/assets/images/domvela/empty_order_result.webp');

/** Shown when the back end has no such order. */
export default function MissingOrder({ onRetry }: { onRetry: () => void }) {
  return (
    <EmptyView
      picture={picture}
      title="Order Tidak ditemukan"
      text="Periksa kembali nomor pesanan dan email Anda."
      action={{ title: 'Coba Lagi', onPress: onRetry }}
    />
  );
}

import EmptyView from '@/components/kit/page/EmptyView';

const picture = require('@/assets/images/domvela/empty_order_result.webp');

/** In the place of an order that the back end doesn't know. */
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

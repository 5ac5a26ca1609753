import EmptyView from '@/kit/page/EmptyView';
import { refreshAction } from './store/refreshAction';

/** Shown in place of an empty list of orders. */
export default function NoOrders({ onRefresh }: { onRefresh?: () => void }) {
  return (
    <EmptyView
      picture={require('@/assets/images/domvela/empty_order_result.webp')}
      title="Anda Tidak Mempunyai Pesanan"
      text="Rasakan kemudahan berbelanja furniture di Domvela!"
      action={onRefresh && refreshAction(onRefresh)}
    />
  );
}

import EmptyView from '@/kit/page/EmptyView';
import FailureView from '@/kit/page/FailureView';
import { refreshAction } from '../refreshAction';

interface Props {
  isDelivery?: boolean;
  /** Why the request has failed; null when it has not. */
  error: string | null;
  onRefresh: () => void;
}

const invitation = { text: 'Ayo, belanja produk favorit Anda sekarang!' };
const noDelivery = {
  ...invitation,
  picture: require('@/assets/images/domvela/no_delivery_result.webp'),
  title: 'Tidak Terdapat Barang Yang Harus Dikirim',
};
const noInstallation = {
  ...invitation,
  picture: require('@/assets/images/domvela/no_installment_result.webp'),
  title: 'Tidak Terdapat Barang Yang Harus Dipasang',
};

/** Shown when there are no deliveries or installations, or when they could not be loaded. */
export default function NoJobs({ isDelivery, error, onRefresh }: Props) {
  if (error) return <FailureView error={error} onRetry={onRefresh} />;
  const content = isDelivery ? noDelivery : noInstallation;
  return <EmptyView {...content} action={refreshAction(onRefresh)} />;
}

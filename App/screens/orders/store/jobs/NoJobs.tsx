import EmptyView from '@/components/kit/page/EmptyView';
import { GENERAL_FAILURE } from '@/library/http/outcome';
import { refreshAction } from '../refreshAction';

interface Props {
  isDelivery?: boolean;
  /** It isn't known whether there is something. */
  hasFailed: boolean;
  onRefresh: () => void;
}

const failed = { picture: require('@/assets/images/offline.webp'), text: GENERAL_FAILURE };

const nothing = { text: 'Ayo, belanja produk favorit Anda sekarang!' };
const noDelivery = {
  ...nothing,
  picture: require('@/assets/images/domvela/no_delivery_result.webp'),
  title: 'Tidak Terdapat Barang Yang Harus Dikirim',
};
const noInstallation = {
  ...nothing,
  picture: require('@/assets/images/domvela/no_installment_result.webp'),
  title: 'Tidak Terdapat Barang Yang Harus Dipasang',
};

/** In the place of deliveries or installations. */
export default function NoJobs({ isDelivery, hasFailed, onRefresh }: Props) {
  const content = hasFailed ? failed : isDelivery ? noDelivery : noInstallation;
  return <EmptyView {...content} action={refreshAction(onRefresh)} />;
}

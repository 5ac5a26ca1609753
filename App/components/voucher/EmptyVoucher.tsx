import EmptyView from '@/kit/page/EmptyView';

const jar = require('@/assets/images/poin-kosong.webp');

/** Shown in place of an empty list of vouchers. */
export default function EmptyVoucher() {
  return <EmptyView picture={jar} text="Maaf, Anda belum memiliki voucher" />;
}

import EmptyView from '../kit/page/EmptyView';

const jar = require('@/assets/images/poin-kosong.webp');

/** Stands in a list without any voucher. */
export default function EmptyVoucher() {
  return <EmptyView picture={jar} text="Maaf, Anda belum memiliki voucher" />;
}

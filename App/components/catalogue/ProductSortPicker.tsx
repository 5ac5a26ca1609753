import type { CatalogueListContext } from './listContext';
import SortPicker from './SortPicker';
import { useClosingModal } from './useClosingModal';

const orders = {
  matching: 'Paling Relevan',
  lowestPrice: 'Harga Termurah',
  highestPrice: 'Harga Termahal',
  newArrival: 'Produk Terbaru',
  highestDiscount: 'Diskon Tertinggi',
  alfabetAsc: 'Nama Produk A-Z',
  alfabetDesc: 'Nama Produk Z-A',
  highestReview: 'Ulasan Terbanyak',
  highestRating: 'Rating Tertinggi',
};

/** Picks the sort order of the page's product list. */
export default function ProductSortPicker({
  handler,
  setHandler,
  ...host
}: Partial<CatalogueListContext>) {
  const modal = useClosingModal(host);
  return (
    <SortPicker<string>
      ref={modal}
      orders={orders}
      chosen={handler?.sortType}
      isWaiting={host.fetchingProduct}
      onChoose={(sortType) => handler && setHandler?.({ ...handler, sortType })}
    />
  );
}

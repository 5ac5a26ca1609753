import { useRef } from 'react';
import { WithContext } from '../context/PageContext';
import type { EasyModalRef } from '../modal/EasyModal';
import type { CatalogueListContext } from './listContext';
import SortPicker from './SortPicker';
import { useAnswer } from './useAnswer';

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

/** The order of the page's product list. */
function ProductSortPicker({
  handler,
  setHandler,
  fetchingProduct = false,
}: Partial<CatalogueListContext>) {
  const sheet = useRef<EasyModalRef>(null);
  const { isWaiting, wait } = useAnswer(fetchingProduct, () => sheet.current?.setModal(false));
  return (
    <SortPicker<string>
      ref={sheet}
      orders={orders}
      chosen={handler?.sortType}
      isWaiting={isWaiting}
      onChoose={(sortType) => {
        if (!handler) return;
        wait();
        setHandler?.({ ...handler, sortType, from: 0 });
      }}
    />
  );
}

export default WithContext(ProductSortPicker);

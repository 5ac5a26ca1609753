import type { Ref } from 'react';
import type { StockLocation } from '@/types/product';
import EasyModal, { type EasyModalRef } from '../modal/EasyModal';
import StoreList from './StoreList';

interface Props {
  ref: Ref<EasyModalRef>;
  /** The stores that have enough of the product. */
  stores: StockLocation[];
  onPick: (store: StockLocation, distance?: number) => void;
}

/** The stores on the whole screen, nearest first. */
export default function PickupModal({ ref, stores, onPick }: Props) {
  return (
    <EasyModal ref={ref} fullSize noRadius close withPadding title="Pilih Toko">
      <StoreList stores={stores} onPick={onPick} />
    </EasyModal>
  );
}

import type { Ref } from 'react';
import { useProductDetail } from '@/components/productPage/page/ProductDetailContext';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import type { PickupSelection } from '@/types/availability';
import type { StockLocation } from '@/types/product';
import { pickupIn } from '../deliveryWays';
import StoreList from './StoreList';

interface Props {
  ref: Ref<EasyModalRef>;
  /** The stores that have enough of the product. */
  stockFiltered: StockLocation[];
  setPickup: (selection: PickupSelection) => void;
}

/** Lets the shopper choose the store for a pickup, in a full-screen list with the nearest first. */
export default function PickupModal({ ref, stockFiltered, setPickup }: Props) {
  const page = useProductDetail();
  const { itmData = {}, itmParameter = itmData } = page.route?.params ?? {};
  return (
    <EasyModal ref={ref} fullSize noRadius close withPadding title="Pilih Toko">
      <StoreList
        stores={stockFiltered}
        onPick={(store, distance) =>
          setPickup({ ...pickupIn(store, page, distance), itmData: itmParameter })
        }
      />
    </EasyModal>
  );
}

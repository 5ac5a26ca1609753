import { useEffect, useRef } from 'react';
import LocationPage from '@/components/delivery/district/LocationPage';
import { useDistrict } from '@/components/delivery/district/useDistrict';
import { usePageContext } from '@/kit/context/PageContext';
import Button from '@/kit/controls/Button';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import { useAppDispatch } from '@/store/hooks';
import MiscActions from '@/store/misc';
import type { ProductDetailContext } from '../page/ProductDetailContext';
import DeliveryAvailability from './DeliveryAvailability';

interface Props {
  /** Shows only the button that opens the choice of a district, for a filter. */
  fromFilter?: boolean;
  /** The company that delivers the product with its own cars. */
  ownFleet?: string;
}

/** Where the product is delivered to, and how it gets there. */
export default function ShippingLocation({ fromFilter, ownFleet }: Props) {
  const dispatch = useAppDispatch();
  const ownDestination = useDistrict();
  const { destination = ownDestination } = usePageContext<ProductDetailContext>();
  const { district, isChosen, chooseDistrict } = destination;
  const sheet = useRef<EasyModalRef>(null);
  const openSheet = () => sheet.current?.setModal(true);

  useEffect(() => {
    dispatch(MiscActions.miscProvinceRequest());
  }, [dispatch]);
  const { id } = district.kecamatan;
  useEffect(() => {
    dispatch(MiscActions.miscExpressDeliveryRequest(id));
  }, [dispatch, id]);

  return (
    <>
      {fromFilter ? (
        <Button kind="outlined" icon="map-pin" title="Ubah lokasi" fullWidth onPress={openSheet} />
      ) : (
        <DeliveryAvailability
          district={district}
          isChosen={isChosen}
          ownFleet={ownFleet}
          onChange={openSheet}
        />
      )}
      <LocationPage
        ref={sheet}
        district={district}
        onChoose={(chosenDistrict) => {
          chooseDistrict(chosenDistrict);
          sheet.current?.setModal(false);
        }}
      />
    </>
  );
}

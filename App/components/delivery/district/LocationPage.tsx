import type { Ref } from 'react';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import LocationForm from './LocationForm';
import type { District } from './useDistrict';

interface Props {
  ref: Ref<EasyModalRef>;
  district: District;
  onChoose: (district: District) => void;
}

/** Where the shopper chooses the district to deliver to, on the whole screen. */
export default function LocationPage({ ref, ...form }: Props) {
  return (
    <EasyModal ref={ref} fullSize noRadius close withPadding title="Pilih Daerah Pengiriman">
      <LocationForm {...form} />
    </EasyModal>
  );
}

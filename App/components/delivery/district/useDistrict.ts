import { useState } from 'react';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import LocationActions from '@/store/location';
import { type Region, regionOf } from './regions';

/** Kembangan in West Jakarta. */
export const DEFAULT_REGION = {
  province: { id: '490', name: 'DKI JAKARTA' },
  city: { id: '573', name: 'KOTA. JAKARTA BARAT' },
  kecamatan: { id: '7004', name: 'KEMBANGAN' },
} satisfies Region;

/** A region that can be delivered to. */
export type District = Required<Region>;

/** Where things are delivered to, and how to change it. */
export type DeliveryPlace = ReturnType<typeof useDistrict>;

/**
 * The district to deliver to: the one chosen since the page opened, else that of the address that
 * was selected at that moment, else the one chosen earlier, else one in Jakarta.
 */
export function useDistrict() {
  const dispatch = useAppDispatch();
  const location = useAppSelector((state) => state.location);
  const selectedAddress = useAppSelector(({ address }) => address.selected);
  const [startValues] = useState({ kecamatan: location.kecamatan, selected: selectedAddress });

  const storedRegion = regionOf(location);
  const addressRegion =
    location.kecamatan === startValues.kecamatan ? regionOf(startValues.selected ?? {}) : {};
  const placeAt = (level: keyof Region) =>
    addressRegion[level] ?? storedRegion[level] ?? DEFAULT_REGION[level];
  const district: District = {
    province: placeAt('province'),
    city: placeAt('city'),
    kecamatan: placeAt('kecamatan'),
  };

  return {
    district,
    /** The shopper has chosen a district since the app was opened. */
    isChosen: !!(location.province && location.city && location.kecamatan),
    chooseDistrict({ province, city, kecamatan }: District) {
      const place = { province_id: province.id, province_name: province.name };
      dispatch(LocationActions.setProvinceRequest(place));
      dispatch(LocationActions.setCityRequest({ city_id: city.id, city_name: city.name }));
      dispatch(
        LocationActions.setKecamatanRequest({
          kecamatan_id: kecamatan.id,
          kecamatan_code: String(kecamatan.id),
          kecamatan_name: kecamatan.name,
        }),
      );
      trackMixpanel(eventType.CLICK_FILTER_LOKASI_PENGIRIMAN, {
        Provinsi: province.name,
        Kota: city.name,
        Kecamatan: kecamatan.name,
      });
    },
  };
}

import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import { useInFront } from '@/kit/page/useInFront';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import MiscActions from '@/store/misc';
import { space } from '@/theme';
import { type Id, isSameId } from '@/types/readers';
import PlaceList from './PlaceList';
import RegionField from './RegionField';
import {
  type AddressParts,
  idsOf,
  type Level,
  levelAbove,
  levelBelow,
  levelNames,
  levels,
  placesOf,
  type RegionIds,
  type RegionLists,
  regionOf,
  withPlace,
} from './regions';

/** What a map needs to find the chosen district. */
export interface GeoAddress {
  /** "KEMBANGAN+KOTA. JAKARTA BARAT+DKI JAKARTA"; empty until a district is chosen. */
  initGeoAddress: string;
  latLongKecamatan?: string;
}

export type SubmitRegion = (
  province: Id,
  city: Id,
  kecamatan: Id,
  ...lists: [RegionLists['province'], RegionLists['city'], RegionLists['kecamatan']]
) => void;

interface Props {
  /**
   * The places chosen at first, such as those of a saved address. A new address resets the choice.
   */
  address?: AddressParts | '';
  setParentState?: (geo: GeoAddress) => void;
  /** Set to a function that calls `handleSubmit` with the current choice. */
  pickerRef?: Ref<() => void>;
  /** Called with the chosen ids, empty where nothing is chosen, and the lists they are from. */
  handleSubmit?: SubmitRegion;
  /** Called with all chosen ids when the shopper has picked a place. */
  onPick?: (chosen: RegionIds) => void;
  /** Plain grey fields. */
  inReturnRefund?: boolean;
}

/**
 * Fields for province, city and district. Each offers the places within the one above it. The
 * screen around the picker must load the provinces.
 */
export default function RegionPicker(props: Props) {
  const { address, setParentState, pickerRef, handleSubmit, onPick, inReturnRefund } = props;
  const dispatch = useAppDispatch();
  const misc = useAppSelector((state) => state.misc);
  const addressIds = idsOf(address);
  const [lastAddressIds, setLastAddressIds] = useState(addressIds);
  const [selectedIds, setSelectedIds] = useState(addressIds);
  const [openLevel, setOpenLevel] = useState<Level>('province');
  const sheet = useRef<EasyModalRef>(null);
  if (address && levels.some((level) => !isSameId(lastAddressIds[level], addressIds[level]))) {
    setLastAddressIds(addressIds);
    setSelectedIds(addressIds);
  }

  const { province, city, kecamatan } = selectedIds;
  useImperativeHandle(
    pickerRef,
    () => () => handleSubmit?.(province, city, kecamatan, misc.province, misc.city, misc.kecamatan),
  );

  const ask: Record<Level, () => void> = {
    province: () => dispatch(MiscActions.miscProvinceRequest()),
    city: () => dispatch(MiscActions.miscCityRequest(province)),
    kecamatan: () => dispatch(MiscActions.miscKecamatanRequest(city)),
  };
  // A request for the provinces clears the lists of cities and districts, so those are loaded after
  // it, and again when the shopper returns, if a page above has loaded those of another region.
  const provinces = useInFront() && misc.province;
  // While districts load, the list is still the one from before.
  const isListed =
    !misc.fetchingKecamatan &&
    misc.kecamatan?.some((each) => isSameId(each.kecamatan_id, kecamatan));
  const load = useEffectEvent((level: Level) => {
    if (!isListed) ask[level]();
  });
  useEffect(() => {
    if (provinces && province) load('city');
  }, [provinces, province]);
  useEffect(() => {
    if (provinces && city) load('kecamatan');
  }, [provinces, city]);

  const places = placesOf(misc);
  const placeAt = (level: Level) =>
    [...(places[level] ?? []), regionOf(address)[level]].find(
      (place) => place && isSameId(place.id, selectedIds[level]),
    );
  const isLoading = {
    province: misc.fetchingProvince && !misc.province,
    city: misc.fetchingCity,
    kecamatan: misc.fetchingKecamatan,
  };

  const district = placeAt('kecamatan');
  const getAddressName = (level: Level) => placeAt(level)?.name ?? `Pilih ${levelNames[level]}`;
  const initGeoAddress = district
    ? `${district.name}+${getAddressName('city')}+${getAddressName('province')}`
    : '';
  const tellParent = useEffectEvent((geo: GeoAddress) => setParentState?.(geo));
  const latLongKecamatan = district?.geolocation;
  useEffect(() => {
    tellParent(initGeoAddress ? { initGeoAddress, latLongKecamatan } : { initGeoAddress });
  }, [initGeoAddress, latLongKecamatan]);

  return (
    <View style={styles.fields}>
      {levels.map((level) => {
        const parent = levelAbove(level);
        return (
          <RegionField
            key={level}
            level={level}
            name={placeAt(level)?.name}
            isPlain={inReturnRefund}
            isLoading={isLoading[level]}
            disabled={!!parent && !selectedIds[parent]}
            onPress={() => {
              setOpenLevel(level);
              sheet.current?.setModal(true);
            }}
          />
        );
      })}
      <EasyModal ref={sheet} size={80} close withPadding title={`Pilih ${levelNames[openLevel]}`}>
        {/* Each list opens below the finger that has chosen from the one before. */}
        <DoubleTapGuard step={openLevel}>
          <PlaceList
            key={openLevel}
            level={openLevel}
            places={places[openLevel]}
            // Cities and districts are requested once the provinces are here.
            isLoading={isLoading[openLevel] || (misc.fetchingProvince && !places[openLevel])}
            onRetry={ask[openLevel]}
            selected={selectedIds[openLevel]}
            onPick={({ id }) => {
              const newIds = withPlace(selectedIds, openLevel, id);
              setSelectedIds(newIds);
              onPick?.(newIds);
              const nextLevel = levelBelow(openLevel);
              if (nextLevel) setOpenLevel(nextLevel);
              else sheet.current?.setModal(false);
            }}
          />
        </DoubleTapGuard>
      </EasyModal>
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: space.lg } });

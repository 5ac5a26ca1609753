import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/theme';
import EasyModal, { type EasyModalRef } from '../modal/EasyModal';
import PlaceList from './PlaceList';
import RegionField from './RegionField';
import { above, below, choose, type Level, levelNames, levels, type Region } from './regions';
import { usePlaces } from './usePlaces';

interface Props {
  /** Where the choice begins, such as `regionOf(address)`; another one begins it anew. */
  start?: Region;
  /** Tells the choice, also once the names of a given address are known. */
  onChange: (region: Region) => void;
  /** Plain grey fields. */
  inReturnRefund?: boolean;
}

const idsOf = (region: Region) => levels.map((level) => region[level]?.id ?? '').join(' ');

/** Province, city and district, each from the list below the one before. */
export default function RegionPicker({ start = {}, onChange, inReturnRefund }: Props) {
  const [begun, setBegun] = useState(idsOf(start));
  const [region, setRegion] = useState(start);
  const [open, setOpen] = useState<Level>('province');
  const sheet = useRef<EasyModalRef>(null);
  if (begun !== idsOf(start)) {
    setBegun(idsOf(start));
    setRegion(start);
  }

  const lists = {
    province: usePlaces('province', ''),
    city: usePlaces('city', region.province?.id),
    kecamatan: usePlaces('kecamatan', region.city?.id),
  };
  const listed = (level: Level) =>
    lists[level].places.find(({ id }) => id === region[level]?.id) ?? region[level];
  const [province, city, kecamatan] = [listed('province'), listed('city'), listed('kecamatan')];
  const chosen: Region = { province, city, kecamatan };

  const report = useEffectEvent(onChange);
  useEffect(() => report({ province, city, kecamatan }), [province, city, kecamatan]);

  return (
    <View style={styles.fields}>
      {levels.map((level) => {
        const parent = above(level);
        return (
          <RegionField
            key={level}
            level={level}
            name={chosen[level]?.name}
            isPlain={inReturnRefund}
            isLoading={lists[level].isLoading}
            disabled={!!parent && !region[parent]}
            onPress={() => {
              setOpen(level);
              sheet.current?.setModal(true);
            }}
          />
        );
      })}
      <EasyModal ref={sheet} size={80} close withPadding title={`Pilih ${levelNames[open]}`}>
        <PlaceList
          key={open}
          level={open}
          {...lists[open]}
          selected={region[open]?.id}
          onPick={(place) => {
            setRegion(choose(region, open, place));
            const next = below(open);
            if (next) setOpen(next);
            else sheet.current?.setModal(false);
          }}
        />
      </EasyModal>
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: space.lg } });

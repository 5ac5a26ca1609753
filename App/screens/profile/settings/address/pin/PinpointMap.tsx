import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { DEFAULT_POSITION, positionFrom } from '@/basics/distance';
import Button from '@/kit/controls/Button';
import IconButton from '@/kit/controls/IconButton';
import { addressAt, findsPlaces, positionOf } from '@/platform/addressAt';
import { useFlag } from '@/platform/featureFlags';
import MapView from '@/platform/map/MapView';
import { position } from '@/platform/position';
import { useAppSelector } from '@/store/hooks';
import { colors, ErrorText, PrimaryText, SecondaryTextMedium, shadow, space } from '@/theme';
import type { Position } from '@/types/region';
import { nearbyDistrict } from './nearbyDistrict';
import PinSteps from './PinSteps';

/** Where couriers are to come, "-6.2,106.8", and its address; both empty without a pin. */
export interface Pinpoint {
  geolocation: string;
  geolocation_address: string;
}

interface Props {
  pinpoint: Pinpoint;
  /** The middle of the chosen district, where a map without a pin begins. */
  district?: string;
  /** The address as the shopper has typed it, with its district. */
  typedAddress?: string;
  onConfirm: (pinpoint: Pinpoint) => void;
}

const textOf = ({ latitude, longitude }: Position) =>
  [latitude, longitude].map((degrees) => Number(degrees.toFixed(6))).join(',');

/** The shopper moves the map below a pin that stays in its middle. */
export default function PinpointMap({ pinpoint, district, typedAddress, onConfirm }: Props) {
  const mapsKey = useFlag('mapsKey');
  const districts = useAppSelector(({ misc }) => misc.kecamatan);
  const [center, setCenter] = useState(
    () => positionFrom(pinpoint.geolocation) ?? positionFrom(district) ?? DEFAULT_POSITION,
  );
  const [knownPlace, setKnownPlace] = useState({
    at: pinpoint.geolocation && textOf(center),
    address: pinpoint.geolocation_address,
  });
  const [isSearching, setIsSearching] = useState(false);
  const [failure, setFailure] = useState('');

  const centerText = textOf(center);
  const address =
    (knownPlace.at === centerText && knownPlace.address) || nearbyDistrict(center, districts);
  const isKnown = knownPlace.at === centerText;
  useEffect(() => {
    if (isKnown) return;
    let hasMoved = false;
    const place = positionFrom(centerText);
    if (place)
      addressAt(place, mapsKey).then((foundAddress) => {
        if (!hasMoved) setKnownPlace({ at: centerText, address: foundAddress ?? '' });
      });
    return () => {
      hasMoved = true;
    };
  }, [isKnown, centerText, mapsKey]);

  const move = (place: Position) => {
    setFailure('');
    setCenter(place);
  };
  const search = async (place: Promise<Position | null>, reason: string) => {
    setIsSearching(true);
    const foundPlace = await place;
    setIsSearching(false);
    setFailure(foundPlace ? '' : reason);
    // The shopper may have moved the map to the right place meanwhile.
    if (foundPlace) setCenter((newest) => (newest === center ? foundPlace : newest));
  };
  const ownPlace = async () => ((await position.askPermission(true)) ? position.current() : null);

  return (
    <View style={styles.all}>
      <View style={styles.all}>
        <MapView center={center} span={0.015} onMove={move} style={styles.all} />
        <View style={styles.middle}>
          <Image source={require('@/assets/images/domvela/home_marker.webp')} style={styles.pin} />
        </View>
        <IconButton
          icon="locate"
          label="Lokasi saya"
          color={colors.domvelaBlue}
          disabled={isSearching}
          onPress={() =>
            search(
              ownPlace(),
              'Lokasi Anda tidak ditemukan. Nyalakan lokasi dan periksa izinnya, atau geser peta.',
            )
          }
          style={[styles.locate, shadow, isSearching && styles.busy]}
        />
      </View>
      <View style={styles.foot}>
        <PrimaryText style={styles.hint}>Geser peta sampai pin tepat di lokasi Anda</PrimaryText>
        <SecondaryTextMedium role="status" numberOfLines={2} style={styles.address}>
          {address}
        </SecondaryTextMedium>
        {!!failure && (
          <ErrorText role="alert" style={styles.hint}>
            {failure}
          </ErrorText>
        )}
        <PinSteps place={center} onMove={move} />
        {typedAddress && findsPlaces(mapsKey) && (
          <Button
            fullWidth
            small
            kind="text"
            icon="search"
            title="Cari dari alamat yang Anda isi"
            disabled={isSearching}
            onPress={() =>
              search(
                positionOf(typedAddress, mapsKey),
                'Alamat yang Anda isi tidak ditemukan di peta. Periksa alamat dan izin lokasi, atau geser peta.',
              )
            }
          />
        )}
        <Button
          fullWidth
          title="Pilih Lokasi Ini"
          onPress={() => onConfirm({ geolocation: centerText, geolocation_address: address })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  // The tip of the pin marks the place, not its middle.
  pin: { width: 47, height: 60, marginBottom: 53 },
  locate: {
    position: 'absolute',
    right: space.lg,
    bottom: space.lg,
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: 'white',
  },
  busy: { opacity: 0.5 },
  foot: { gap: space.sm, padding: space.lg, backgroundColor: 'white' },
  hint: { fontSize: 13, lineHeight: 18 },
  address: { minHeight: 40, fontSize: 15, lineHeight: 20 },
});

import { StyleSheet, View } from 'react-native';
import MapView from '@/platform/map/MapView';
import type { MapMarker } from '@/platform/map/mapViewProps';
import { colors, PrimaryText } from '@/theme';
import { Normalize } from '@/theme/Normalize';
import type { DeliveryOrderStatus, InstallerLocation } from '@/types/receipt';
import type { Position } from '@/types/region';
import { useDrivingRoute } from './useDrivingRoute';

interface Props {
  status: DeliveryOrderStatus;
  installer?: InstallerLocation | null;
}

type Coordinate = number | string | undefined;

const SIZE = Normalize(50);
const homePicture = require('@/assets/images/domvela/home_marker.webp');
const installerPicture = require('@/assets/images/domvela/installer_marker.webp');

/** Null for an unknown place. The back end may also send zeros for one. */
function positionOf(lat: Coordinate, lng: Coordinate): Position | null {
  const [latitude, longitude] = [Number(lat), Number(lng)];
  return latitude && longitude ? { latitude, longitude } : null;
}

const sameStop = (one: Coordinate, other: Coordinate) =>
  Number.parseInt(String(one), 10) === Number.parseInt(String(other), 10);

/** A map with the customer's home and the installer. */
export default function JobMap({ status, installer }: Props) {
  const home = positionOf(status.cust_addr_lat, status.cust_addr_lng);
  const installerPosition = positionOf(installer?.lat, installer?.lon);
  // The installer goes from customer to customer: the map shows the way once this one is next.
  const isNext = sameStop(status.currentSeq, status.customerSeq);
  const route = useDrivingRoute(
    home && installerPosition && isNext ? [installerPosition, home] : null,
  );

  const center = home ?? installerPosition;
  if (!center)
    return (
      <View style={[styles.map, styles.none]}>
        <PrimaryText>Lokasi belum dapat ditampilkan di peta.</PrimaryText>
      </View>
    );

  const markers: MapMarker[] = [];
  if (home)
    markers.push({
      id: 'home',
      position: home,
      label: 'Alamat Anda',
      picture: homePicture,
      width: SIZE,
      height: (SIZE * 147) / 115,
    });
  if (installerPosition)
    markers.push({
      id: 'installer',
      position: installerPosition,
      label: 'Pemasang',
      picture: installerPicture,
      width: SIZE,
      height: SIZE,
    });
  return (
    <MapView
      center={center}
      markers={markers}
      fitMarkers
      line={route && { positions: route, color: colors.red }}
      style={styles.map}
    />
  );
}

const styles = StyleSheet.create({
  map: { height: 250 },
  none: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.blueBackground },
});

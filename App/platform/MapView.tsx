import { useRef } from 'react';
import { Image } from 'react-native';
import NativeMap, {
  type Details,
  type MapPressEvent,
  Marker,
  Polyline,
  PROVIDER_GOOGLE,
  type Region,
} from 'react-native-maps';
import AppConfig from '@/config/AppConfig';
import type { MapViewProps } from './mapViewProps';

/** An iPhone without the key of that service shows the maps of its own. */
const provider = AppConfig.googleMapApiKey ? PROVIDER_GOOGLE : undefined;

const MARGIN = { top: 50, right: 50, bottom: 50, left: 50 };

export default function MapView({
  center,
  span = 0.05,
  markers = [],
  fitMarkers,
  line,
  onPress,
  onMove,
  style,
}: MapViewProps) {
  const map = useRef<NativeMap>(null);

  const fit = () => {
    if (!fitMarkers || markers.length < 2) return;
    const positions = markers.map(({ position }) => position);
    map.current?.fitToCoordinates(positions, { edgePadding: MARGIN, animated: true });
  };

  return (
    <NativeMap
      ref={map}
      provider={provider}
      rotateEnabled={false}
      initialRegion={{ ...center, latitudeDelta: span, longitudeDelta: span }}
      onMapReady={fit}
      onPress={({ nativeEvent }: MapPressEvent) => onPress?.(nativeEvent.coordinate)}
      onRegionChangeComplete={({ latitude, longitude }: Region, { isGesture }: Details) => {
        if (isGesture) onMove?.({ latitude, longitude });
      }}
      style={style}
    >
      {markers.map(({ id, position, label, picture, width, height }) => (
        <Marker key={id} coordinate={position} accessibilityLabel={label}>
          <Image source={picture} style={{ width, height }} />
        </Marker>
      ))}
      {line && (
        <Polyline
          coordinates={line.positions}
          strokeColor={line.color}
          strokeWidth={line.width ?? 3}
        />
      )}
    </NativeMap>
  );
}

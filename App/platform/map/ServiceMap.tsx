import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import NativeMap, {
  type Details,
  type MapPressEvent,
  Marker,
  Polyline,
  PROVIDER_GOOGLE,
  type Region,
} from 'react-native-maps';
import AppConfig from '@/config/AppConfig';
import type { Position } from '../deviceServices';
import type { MapViewProps } from './mapViewProps';

/** Without a key for Google's maps, an iPhone shows Apple's. */
const provider = AppConfig.googleMapApiKey ? PROVIDER_GOOGLE : undefined;

const MARGIN = { top: 50, right: 50, bottom: 50, left: 50 };

export default function ServiceMap({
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
  /** Whether the shopper moves the map: from the first touch until the app moves it. */
  const isHeld = useRef(false);
  const [start] = useState(center);
  /**
   * The center at the start, or after the shopper's last move; null once the app has moved the map.
   */
  const mapCenter = useRef<Position | null>(start);
  const [isReady, setIsReady] = useState(false);
  const canFit = Boolean(fitMarkers) && markers.length > 1;
  const { latitude, longitude } = center;

  const showAll = useEffectEvent(() =>
    map.current?.fitToCoordinates(
      markers.map(({ position }) => position),
      { edgePadding: MARGIN, animated: true },
    ),
  );
  useEffect(() => {
    const isThere =
      mapCenter.current?.latitude === latitude && mapCenter.current.longitude === longitude;
    // Told to move to where it already is, Apple's map wouldn't report its next move.
    if (!isReady || (isThere && !canFit)) return;
    isHeld.current = false;
    mapCenter.current = null;
    if (canFit) showAll();
    else map.current?.animateCamera({ center: { latitude, longitude } });
  }, [isReady, canFit, latitude, longitude]);

  return (
    // Without markers, screen readers would only read the surroundings on the map.
    <View aria-hidden={!markers.length} style={style}>
      <NativeMap
        ref={map}
        provider={provider}
        rotateEnabled={false}
        // For a tilted map, Android reports a center that differs from the one on the screen.
        pitchEnabled={false}
        // A phone with a dark theme would darken the map alone.
        userInterfaceStyle="light"
        initialRegion={{ ...start, latitudeDelta: span, longitudeDelta: span }}
        onMapReady={() => setIsReady(true)}
        onPress={({ nativeEvent }: MapPressEvent) => onPress?.(nativeEvent.coordinate)}
        onTouchStart={() => {
          isHeld.current = true;
        }}
        // Apple's map never sets `isGesture`.
        onRegionChangeComplete={({ latitude, longitude }: Region, { isGesture }: Details) => {
          if (!isGesture && !isHeld.current) return;
          mapCenter.current = { latitude, longitude };
          onMove?.(mapCenter.current);
        }}
        style={StyleSheet.absoluteFill}
      >
        {markers.map(({ id, position, label, picture, width, height }) => (
          <Marker
            key={id}
            coordinate={position}
            // Apple's map would put the middle of the picture there; all others, its foot.
            centerOffset={{ x: 0, y: -height / 2 }}
            accessibilityLabel={label}
          >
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
    </View>
  );
}

import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Position } from '../deviceServices';
import { arrowKeys } from './arrowKeys';
import MapGround, { type MapWindow } from './MapGround';
import type { MapViewProps } from './mapViewProps';

/** The middle of the markers, and a span that leaves some room around them. */
function areaAround(positions: Position[]) {
  const latitudes = positions.map(({ latitude }) => latitude);
  const longitudes = positions.map(({ longitude }) => longitude);
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)];
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)];
  return {
    center: { latitude: (south + north) / 2, longitude: (west + east) / 2 },
    span: Math.max(0.005, (north - south) * 3.5, (east - west) * 1.6),
  };
}

/** How far an arrow key moves the map, in parts of its width. */
const STEP = 0.05;

/** A simple drawn map, for browsers and for phones without a maps service. */
export default function DrawnMap(props: MapViewProps) {
  const { markers = [], line, fitMarkers, style } = props;
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [lastMove, setLastMove] = useState<{ from: string; center: Position }>();

  const canFit = fitMarkers && markers.length > 1;
  const [fittedArea, setFittedArea] = useState<ReturnType<typeof areaAround>>();
  if (canFit && !fittedArea) setFittedArea(areaAround(markers.map(({ position }) => position)));
  const { center, span } = (canFit && fittedArea) || {
    center: props.center,
    span: props.span ?? 0.05,
  };
  // A new `center` counts more than where the shopper has moved the map.
  const centerKey = JSON.stringify(center);
  const window: MapWindow = {
    ...size,
    center: lastMove?.from === centerKey ? lastMove.center : center,
    perDegree: size.width / span,
  };
  const place = ({ latitude, longitude }: Position) => ({
    x: size.width / 2 + (longitude - window.center.longitude) * window.perDegree,
    y: size.height / 2 - (latitude - window.center.latitude) * window.perDegree,
  });

  const step = (north: number, east: number) => {
    const newCenter = {
      latitude: window.center.latitude + north * span * STEP,
      longitude: window.center.longitude + east * span * STEP,
    };
    setLastMove({ from: centerKey, center: newCenter });
    props.onMove?.(newCenter);
  };

  return (
    <View
      style={[styles.map, style]}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      role="group"
      {...arrowKeys(step)}
    >
      {size.width > 0 && (
        <MapGround
          window={window}
          line={line && { ...line, points: line.positions.map(place) }}
          onPress={props.onPress}
          onMove={(next) => setLastMove({ from: centerKey, center: next })}
          onMoved={props.onMove}
        />
      )}
      {markers.map(({ id, position, label, picture, width, height }) => {
        const { x, y } = place(position);
        return (
          <Image
            key={id}
            source={picture}
            accessible
            aria-label={label}
            style={[styles.marker, { width, height, left: x - width / 2, top: y - height }]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  map: { overflow: 'hidden', backgroundColor: '#F3F1EC' },
  marker: { position: 'absolute', pointerEvents: 'none' },
});

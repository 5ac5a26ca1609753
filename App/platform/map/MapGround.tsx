import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import type { Position } from '../deviceServices';

export interface MapWindow {
  width: number;
  height: number;
  center: Position;
  /** How many pixels a degree takes. */
  perDegree: number;
}

interface Point {
  x: number;
  y: number;
}

interface Props {
  window: MapWindow;
  line?: { points: Point[]; color: string; width?: number };
  onPress?: (position: Position) => void;
  onMove: (center: Position) => void;
  onMoved?: (center: Position) => void;
}

/** From one street to the next, in degrees. */
const BLOCK = 0.004;
const TAP_SLOP = 6;

/** Without this, a browser would scroll the page, not the map. */
const dragStyle = { cursor: 'pointer', touchAction: 'none' } as const;

/** Streets at fixed degrees, so that they move with the map; every fourth one is wide. */
function streets(middle: number, length: number, perDegree: number) {
  const first = Math.floor((middle - length / 2 / perDegree) / BLOCK);
  const last = Math.floor((middle + length / 2 / perDegree) / BLOCK);
  return Array.from({ length: Math.min(200, Math.max(0, last - first + 1)) }, (_, index) => {
    const number = first + index;
    return {
      number,
      at: length / 2 + (number * BLOCK - middle) * perDegree,
      width: number % 4 === 0 ? 8 : 3,
    };
  });
}

/** A bar from one point to the next, turned around its middle. */
function bar(from: Point, to: Point, width: number) {
  const length = Math.hypot(to.x - from.x, to.y - from.y) + width;
  return {
    left: (from.x + to.x - length) / 2,
    top: (from.y + to.y - width) / 2,
    width: length,
    height: width,
    borderRadius: width / 2,
    transform: [{ rotate: `${Math.atan2(to.y - from.y, to.x - from.x)}rad` }],
  };
}

/** The drawn map's background, which the shopper can drag: invented streets and parks. */
export default function MapGround({ window, line, onPress, onMove, onMoved }: Props) {
  const drag = useRef<{ x: number; y: number; center: Position; isDrag: boolean } | null>(null);
  const { width, height, center, perDegree } = window;
  const columns = streets(center.longitude, width, perDegree);
  const rows = streets(-center.latitude, height, perDegree);
  const block = BLOCK * perDegree;

  const begin = ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) => {
    drag.current = { x, y, center, isDrag: false };
  };

  const move = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const start = drag.current;
    if (!start) return center;
    const [x, y] = [pageX - start.x, pageY - start.y];
    if (Math.hypot(x, y) > TAP_SLOP) start.isDrag = true;
    const newCenter = {
      latitude: start.center.latitude + y / perDegree,
      longitude: start.center.longitude - x / perDegree,
    };
    if (start.isDrag) onMove(newCenter);
    return newCenter;
  };

  const end = (event: GestureResponderEvent) => {
    const newCenter = move(event);
    const { locationX, locationY } = event.nativeEvent;
    if (drag.current?.isDrag) onMoved?.(newCenter);
    else
      onPress?.({
        latitude: center.latitude - (locationY - height / 2) / perDegree,
        longitude: center.longitude + (locationX - width / 2) / perDegree,
      });
    drag.current = null;
  };

  return (
    <View
      aria-hidden
      style={[styles.background, dragStyle]}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={move}
      onResponderRelease={end}
    >
      {columns.flatMap((column) =>
        rows
          .filter(({ number }) => (column.number * 7 + number * 3) % 17 === 0)
          .map((row) => (
            <View
              key={`${column.number} ${row.number}`}
              style={[styles.park, { left: column.at, top: row.at, width: block, height: block }]}
            />
          )),
      )}
      {columns.map(({ number, at, width: size }) => (
        <View key={number} style={[styles.street, { left: at - size / 2, width: size, height }]} />
      ))}
      {rows.map(({ number, at, width: size }) => (
        <View key={number} style={[styles.street, { top: at - size / 2, width, height: size }]} />
      ))}
      {line?.points.slice(1).map((point, index) => (
        <View
          key={`${point.x} ${point.y}`}
          style={[
            styles.line,
            { backgroundColor: line.color },
            bar(line.points[index] ?? point, point, line.width ?? 3),
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  background: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'box-only',
  },
  park: { position: 'absolute', backgroundColor: '#D9E8CF' },
  street: { position: 'absolute', backgroundColor: 'white' },
  line: { position: 'absolute' },
});

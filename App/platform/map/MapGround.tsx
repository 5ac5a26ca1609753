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

const BLOCK = 0.004;
const TAP_SLOP = 6;

/** Without this, a browser would scroll the page, not the map. */
const held = { cursor: 'pointer', touchAction: 'none' } as const;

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

export default function MapGround({ window, line, onPress, onMove, onMoved }: Props) {
  const drag = useRef<{ x: number; y: number; center: Position; isDrag: boolean } | null>(null);
  const { width, height, center, perDegree } = window;
  const across = streets(center.longitude, width, perDegree);
  const down = streets(-center.latitude, height, perDegree);
  const block = BLOCK * perDegree;

  const begin = ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) => {
    drag.current = { x, y, center, isDrag: false };
  };

  const move = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const from = drag.current;
    if (!from) return center;
    const [x, y] = [pageX - from.x, pageY - from.y];
    if (Math.hypot(x, y) > TAP_SLOP) from.isDrag = true;
    const next = {
      latitude: from.center.latitude + y / perDegree,
      longitude: from.center.longitude - x / perDegree,
    };
    if (from.isDrag) onMove(next);
    return next;
  };

  const end = (event: GestureResponderEvent) => {
    const next = move(event);
    const { locationX, locationY } = event.nativeEvent;
    if (drag.current?.isDrag) onMoved?.(next);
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
      style={[styles.background, held]}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={move}
      onResponderRelease={end}
    >
      {across.flatMap((column) =>
        down
          .filter(({ number }) => (column.number * 7 + number * 3) % 17 === 0)
          .map((row) => (
            <View
              key={`${column.number} ${row.number}`}
              style={[styles.park, { left: column.at, top: row.at, width: block, height: block }]}
            />
          )),
      )}
      {across.map(({ number, at, width: wide }) => (
        <View key={number} style={[styles.street, { left: at - wide / 2, width: wide, height }]} />
      ))}
      {down.map(({ number, at, width: wide }) => (
        <View key={number} style={[styles.street, { top: at - wide / 2, width, height: wide }]} />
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

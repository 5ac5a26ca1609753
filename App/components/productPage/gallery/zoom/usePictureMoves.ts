import { useRef, useState } from 'react';
import { Animated } from 'react-native';
import { monotonicNow } from '@/basics/clock';
import { moveTo } from '@/kit/motion/moveTo';
import { dragZoom, keepInside, type Point, REST, type Size, withZoom, type Zoom } from './zoom';

const MAX_TAP_MOVE = 8;
const DOUBLE_TAP_MS = 300;
const DOUBLE_TAP_ZOOM = 2.5;
const SETTLE_MS = 200;

interface Moves {
  size: Size;
  index: number;
  /** The first and the last position. Without them the row has no end. */
  ends?: [first: number, last: number];
  onIndex: (index: number) => void;
  /** Called whenever the picture is zoomed in. */
  onZoom: () => void;
}

/**
 * Moves a row of pictures, each as wide as the screen. One finger swipes to the next picture, or
 * moves a zoomed one. Two fingers zoom, and so does a double tap.
 */
export function usePictureMoves({ size, index, ends, onIndex, onZoom }: Moves) {
  const [values] = useState(() => ({
    x: new Animated.Value(-index * size.width),
    y: new Animated.Value(0),
    scale: new Animated.Value(1),
  }));
  const gesture = useRef({
    zoom: REST,
    /** Where the picture and the fingers were when the number of fingers last changed. */
    from: REST,
    startPoints: [] as Point[],
    isTap: false,
    lastTap: 0,
  });

  const valuesOf = ({ x, y, scale }: Zoom, pictureIndex = index) => ({
    x: x - pictureIndex * size.width,
    y,
    scale,
  });

  const follow = (zoom: Zoom) => {
    gesture.current.zoom = zoom;
    const target = valuesOf(zoom);
    values.x.setValue(target.x);
    values.y.setValue(target.y);
    values.scale.setValue(target.scale);
    if (zoom.scale > 1) onZoom();
  };

  const settle = (zoom: Zoom, pictureIndex = index) => {
    gesture.current.zoom = zoom;
    const target = valuesOf(zoom, pictureIndex);
    moveTo(values.x, target.x, SETTLE_MS);
    moveTo(values.y, target.y, SETTLE_MS);
    moveTo(values.scale, target.scale, SETTLE_MS);
    if (zoom.scale > 1) onZoom();
  };

  const goTo = (wantedIndex: number) => {
    const nextIndex = ends ? Math.min(Math.max(wantedIndex, ends[0]), ends[1]) : wantedIndex;
    settle(REST, nextIndex);
    if (nextIndex !== index) onIndex(nextIndex);
  };

  const release = () => {
    const { zoom, isTap, startPoints, lastTap } = gesture.current;
    const isSecond = isTap && monotonicNow() - lastTap < DOUBLE_TAP_MS;
    gesture.current.lastTap = isTap && !isSecond ? monotonicNow() : 0;
    if (isSecond && startPoints[0])
      settle(
        zoom.scale > 1 ? REST : keepInside(withZoom(zoom, DOUBLE_TAP_ZOOM, startPoints[0]), size),
      );
    else if (zoom.scale === 1)
      goTo(Math.abs(zoom.x) > size.width / 6 ? index - Math.sign(zoom.x) : index);
  };

  return {
    values,
    goTo,
    zoomBy: (factor: number) =>
      settle(keepInside(withZoom(gesture.current.zoom, factor, { x: 0, y: 0 }), size)),
    onWheel: (factor: number, fixedPoint: Point) =>
      follow(keepInside(withZoom(gesture.current.zoom, factor, fixedPoint), size)),
    onTouch(points: Point[]) {
      const state = gesture.current;
      if (points.length !== state.startPoints.length) {
        if (!points.length) release();
        else state.isTap = points.length === 1 && !state.startPoints.length;
        state.from = state.zoom;
        state.startPoints = points;
        return;
      }
      const zoom = dragZoom(state.from, state.startPoints, points);
      const hasMoved = Math.hypot(zoom.x - state.from.x, zoom.y - state.from.y) > MAX_TAP_MOVE;
      if (hasMoved || points.length > 1) state.isTap = false;
      if (state.isTap) return;
      follow(zoom.scale > 1 ? keepInside(zoom, size) : { scale: 1, x: zoom.x, y: 0 });
    },
  };
}

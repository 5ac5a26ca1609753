import { useRef, useState } from 'react';
import { Animated } from 'react-native';
import { runningTime } from '@/basics/clock';
import { moveTo } from '@/kit/motion/moveTo';
import { type Point, pulled, REST, type Size, within, type Zoom, zoomed } from './zoom';

const A_TAP = 8;
const TAPS_APART = 300;
const CLOSER = 2.5;
const SETTLING = 200;

interface Moves {
  size: Size;
  index: number;
  /** The first and the last position. Without them the row has no end. */
  ends?: [first: number, last: number];
  onIndex: (index: number) => void;
  /** The picture is shown larger than it fits. */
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
  const hand = useRef({
    zoom: REST,
    /** Where the picture was when the fingers on it came down, and where they were. */
    from: REST,
    came: [] as Point[],
    isTap: false,
    lastTap: 0,
  });

  const draw = ({ x, y, scale }: Zoom, at = index) => ({ x: x - at * size.width, y, scale });

  const follow = (zoom: Zoom) => {
    hand.current.zoom = zoom;
    const to = draw(zoom);
    values.x.setValue(to.x);
    values.y.setValue(to.y);
    values.scale.setValue(to.scale);
    if (zoom.scale > 1) onZoom();
  };

  const settle = (zoom: Zoom, at = index) => {
    hand.current.zoom = zoom;
    const to = draw(zoom, at);
    moveTo(values.x, to.x, SETTLING);
    moveTo(values.y, to.y, SETTLING);
    moveTo(values.scale, to.scale, SETTLING);
    if (zoom.scale > 1) onZoom();
  };

  const goTo = (wanted: number) => {
    const next = ends ? Math.min(Math.max(wanted, ends[0]), ends[1]) : wanted;
    settle(REST, next);
    if (next !== index) onIndex(next);
  };

  const release = () => {
    const { zoom, isTap, came, lastTap } = hand.current;
    const isSecond = isTap && runningTime() - lastTap < TAPS_APART;
    hand.current.lastTap = isTap && !isSecond ? runningTime() : 0;
    if (isSecond && came[0])
      settle(zoom.scale > 1 ? REST : within(zoomed(zoom, CLOSER, came[0]), size));
    else if (zoom.scale === 1)
      goTo(Math.abs(zoom.x) > size.width / 6 ? index - Math.sign(zoom.x) : index);
  };

  return {
    values,
    goTo,
    zoomBy: (by: number) => settle(within(zoomed(hand.current.zoom, by, { x: 0, y: 0 }), size)),
    onWheel: (by: number, around: Point) =>
      follow(within(zoomed(hand.current.zoom, by, around), size)),
    onTouch(points: Point[]) {
      const now = hand.current;
      if (points.length !== now.came.length) {
        if (!points.length) release();
        else now.isTap = points.length === 1 && !now.came.length;
        now.from = now.zoom;
        now.came = points;
        return;
      }
      const zoom = pulled(now.from, now.came, points);
      const far = Math.hypot(zoom.x - now.from.x, zoom.y - now.from.y) > A_TAP;
      if (far || points.length > 1) now.isTap = false;
      if (now.isTap) return;
      follow(zoom.scale > 1 ? within(zoom, size) : { scale: 1, x: zoom.x, y: 0 });
    },
  };
}

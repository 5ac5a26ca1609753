import { useRef, useState } from 'react';
import { Animated } from 'react-native';
import { runningTime } from '@/basics/clock';
import { moveTo } from '@/kit/motion/moveTo';
import { type Place, type Point, pulled, REST, type Size, within, zoomed } from './zoom';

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
    place: REST,
    /** Where the picture was when the fingers on it came down, and where they were. */
    from: REST,
    came: [] as Point[],
    isTap: false,
    lastTap: 0,
  });

  const draw = ({ x, y, scale }: Place, at = index) => ({ x: x - at * size.width, y, scale });

  const follow = (place: Place) => {
    hand.current.place = place;
    const to = draw(place);
    values.x.setValue(to.x);
    values.y.setValue(to.y);
    values.scale.setValue(to.scale);
    if (place.scale > 1) onZoom();
  };

  const settle = (place: Place, at = index) => {
    hand.current.place = place;
    const to = draw(place, at);
    moveTo(values.x, to.x, SETTLING);
    moveTo(values.y, to.y, SETTLING);
    moveTo(values.scale, to.scale, SETTLING);
    if (place.scale > 1) onZoom();
  };

  const goTo = (wanted: number) => {
    const next = ends ? Math.min(Math.max(wanted, ends[0]), ends[1]) : wanted;
    settle(REST, next);
    if (next !== index) onIndex(next);
  };

  const release = () => {
    const { place, isTap, came, lastTap } = hand.current;
    const isSecond = isTap && runningTime() - lastTap < TAPS_APART;
    hand.current.lastTap = isTap && !isSecond ? runningTime() : 0;
    if (isSecond && came[0])
      settle(place.scale > 1 ? REST : within(zoomed(place, CLOSER, came[0]), size));
    else if (place.scale === 1)
      goTo(Math.abs(place.x) > size.width / 6 ? index - Math.sign(place.x) : index);
  };

  return {
    values,
    goTo,
    zoomBy: (by: number) => settle(within(zoomed(hand.current.place, by, { x: 0, y: 0 }), size)),
    onWheel: (by: number, around: Point) =>
      follow(within(zoomed(hand.current.place, by, around), size)),
    onTouch(points: Point[]) {
      const now = hand.current;
      if (points.length !== now.came.length) {
        if (!points.length) release();
        else now.isTap = points.length === 1 && !now.came.length;
        now.from = now.place;
        now.came = points;
        return;
      }
      const place = pulled(now.from, now.came, points);
      const far = Math.hypot(place.x - now.from.x, place.y - now.from.y) > A_TAP;
      if (far || points.length > 1) now.isTap = false;
      if (now.isTap) return;
      follow(place.scale > 1 ? within(place, size) : { scale: 1, x: place.x, y: 0 });
    },
  };
}

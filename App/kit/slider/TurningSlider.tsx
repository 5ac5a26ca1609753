import {
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type PointerEvent,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { SightAround } from '@/http/sight';
import { PicturesDue } from '@/kit/picture/picturesDue';
import { useIsListening } from '@/platform/screenReader';
import { dimensions } from '@/theme';
import { oneAtATime } from './oneAtATime';
import { outOfReach } from './outOfReach';

export interface TurningSliderRef {
  /** Goes on or back. */
  turn: (by: 1 | -1) => void;
}

interface Props {
  ref?: Ref<TurningSliderRef>;
  count: number;
  /** Of one page. */
  width: number;
  /**
   * How long a page stays before the next one comes, in milliseconds; without it, it stays. Nothing turns
   * out of sight.
   */
  shownFor?: number;
  /** Stops after its last page, in place of beginning again. */
  hasEnds?: boolean;
  /** One page; those beside the current one are out of sight. */
  page: (index: number, isCurrent: boolean) => ReactNode;
  /** Lies over the pages, such as the dots that say which one shows. */
  children?: (current: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** How near to its place a page counts as arrived, in parts of its width. */
const REST = 0.005;

/**
 * Pages that never end: a copy of the other end stands at either side. Who listens goes from page to page
 * and only leaves the last one: for them they do end, none is hidden, and none turns away by itself.
 */
export default function TurningSlider(props: Props) {
  const { ref, count, width, shownFor, page, children, style } = props;
  const isRead = useIsListening();
  const start = count > 1 && !props.hasEnds && !isRead ? 1 : 0;

  const frame = useRef<ViewInstance>(null);
  const scroller = useRef<ScrollViewInstance>(null);
  /** The copies are the pages -1 and `count`. */
  const [current, setCurrent] = useState(0);
  const [begin] = useState({ x: start * width, y: 0 });
  const [isHeld, setIsHeld] = useState(false);
  const { isActive } = useContext(SightAround);
  /** A finger counts as a pointer too, and leaves as soon as it moves the page. */
  const rest =
    (isOver: boolean) =>
    ({ nativeEvent }: PointerEvent) => {
      if (nativeEvent.pointerType === 'mouse') setIsHeld(isOver);
    };

  const show = (place: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: (start + place) * width, animated });

  useImperativeHandle(ref, () => ({
    turn: (by) => show(start ? current + by : (current + by + count) % count, true),
  }));

  const turnTo = useEffectEvent(show);
  const stay = useEffectEvent((before: number, wide: number) =>
    scroller.current?.scrollTo({ x: (before + current) * wide, animated: false }),
  );
  useLayoutEffect(() => stay(start, width), [start, width]);

  useEffect(() => {
    if (isHeld || isRead || !shownFor || count < 2) return;
    const turnInSight = (_x: number, y: number, _width: number, height: number) => {
      if (y + height > 0 && y < dimensions.height) turnTo(current + 1, true);
    };
    const timer = setInterval(
      () => isActive() && frame.current?.measureInWindow(turnInSight),
      shownFor,
    );
    return () => clearInterval(timer);
  }, [isActive, isHeld, isRead, count, current, shownFor]);

  const indexAt = (place: number) => (place + count) % count;
  /** Pages that have come into sight. Who turns them will turn to the next one too. */
  const [seen, setSeen] = useState([0]);
  const due = shownFor || seen.length > 1 ? [...seen, indexAt(current + 1)] : seen;

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const shown = nativeEvent.contentOffset.x / width - start;
    const nearest = Math.round(shown);
    const inSight = [Math.floor(shown + REST), Math.ceil(shown - REST)].map(indexAt);
    if (inSight.some((index) => !seen.includes(index)))
      setSeen([...new Set([...seen, ...inSight])]);
    const isCopy = start > 0 && (nearest < 0 || nearest === count);
    if (isCopy && Math.abs(shown - nearest) < REST) show(indexAt(nearest), false);
    else if (nearest !== current) setCurrent(nearest);
  };

  const places = Array.from({ length: count + 2 * start }, (_, place) => place - start);
  return (
    <View
      ref={frame}
      style={[{ width }, style]}
      onTouchStart={() => setIsHeld(true)}
      onTouchEnd={() => setIsHeld(false)}
      onTouchCancel={() => setIsHeld(false)}
      onPointerEnter={rest(true)}
      onPointerLeave={rest(false)}
    >
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentOffset={begin}
        scrollEventThrottle={16}
        onScroll={follow}
        onMomentumScrollEnd={follow}
      >
        {places.map((place) => (
          <View
            key={place}
            {...outOfReach(place !== current && !isRead)}
            style={{ width, ...oneAtATime }}
          >
            <PicturesDue value={due.includes(indexAt(place))}>
              {page(indexAt(place), place === current)}
            </PicturesDue>
          </View>
        ))}
      </ScrollView>
      {children?.(indexAt(current))}
    </View>
  );
}

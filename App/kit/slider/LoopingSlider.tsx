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
import { ScreenFocusContext } from '@/http/screenFocus';
import { PicturesDue } from '@/kit/picture/picturesDue';
import { useIsScreenReaderEnabled } from '@/platform/screenReader';
import { dimensions } from '@/theme';
import { oneAtATime } from './oneAtATime';
import { outOfReach } from './outOfReach';

export interface LoopingSliderRef {
  /** Turns to the next page (1) or to the one before (-1). */
  turn: (by: 1 | -1) => void;
}

interface Props {
  ref?: Ref<LoopingSliderRef>;
  count: number;
  /** Of one page. */
  width: number;
  /**
   * How long a page is shown before the next one, in milliseconds; by default, no page turns by
   * itself. None does while the slider is out of sight.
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

/** A page counts as arrived when it is this near to its place, as a fraction of its width. */
const REST = 0.005;

/**
 * Pages in a loop: at either end lies a copy of the page from the other end. A screen reader goes
 * through all pages and on to what follows them. So while one is on, there are no copies, no page
 * is hidden, and none turns by itself.
 */
export default function LoopingSlider(props: Props) {
  const { ref, count, width, shownFor, page, children, style } = props;
  const isScreenReaderOn = useIsScreenReaderEnabled();
  const start = count > 1 && !props.hasEnds && !isScreenReaderOn ? 1 : 0;

  const frame = useRef<ViewInstance>(null);
  const scroller = useRef<ScrollViewInstance>(null);
  /** A place is the index of a page, or -1 and `count` for the copies at the ends. */
  const [currentPlace, setCurrentPlace] = useState(0);
  const [firstOffset] = useState({ x: start * width, y: 0 });
  const [isHeld, setIsHeld] = useState(false);
  const { isActive } = useContext(ScreenFocusContext);
  /** For the mouse only: a finger fires these events too, but leaves once it moves the page. */
  const holdByMouse =
    (isOver: boolean) =>
    ({ nativeEvent }: PointerEvent) => {
      if (nativeEvent.pointerType === 'mouse') setIsHeld(isOver);
    };

  const show = (place: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: (start + place) * width, animated });

  useImperativeHandle(ref, () => ({
    turn: (by) => show(start ? currentPlace + by : (currentPlace + by + count) % count, true),
  }));

  const turnTo = useEffectEvent(show);
  const stay = useEffectEvent((pagesBefore: number, pageWidth: number) =>
    scroller.current?.scrollTo({ x: (pagesBefore + currentPlace) * pageWidth, animated: false }),
  );
  useLayoutEffect(() => stay(start, width), [start, width]);

  useEffect(() => {
    if (isHeld || isScreenReaderOn || !shownFor || count < 2) return;
    const turnInSight = (_x: number, y: number, _width: number, height: number) => {
      if (y + height > 0 && y < dimensions.height) turnTo(currentPlace + 1, true);
    };
    const timer = setInterval(
      () => isActive() && frame.current?.measureInWindow(turnInSight),
      shownFor,
    );
    return () => clearInterval(timer);
  }, [isActive, isHeld, isScreenReaderOn, count, currentPlace, shownFor]);

  const indexAt = (place: number) => (place + count) % count;
  /** Pages that have come into sight. Once one was turned, the next one's pictures load ahead. */
  const [seenPages, setSeenPages] = useState([0]);
  const duePages =
    shownFor || seenPages.length > 1 ? [...seenPages, indexAt(currentPlace + 1)] : seenPages;

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / width - start;
    const nearestPlace = Math.round(position);
    const visiblePages = [Math.floor(position + REST), Math.ceil(position - REST)].map(indexAt);
    if (visiblePages.some((index) => !seenPages.includes(index)))
      setSeenPages([...new Set([...seenPages, ...visiblePages])]);
    const isCopy = start > 0 && (nearestPlace < 0 || nearestPlace === count);
    if (isCopy && Math.abs(position - nearestPlace) < REST) show(indexAt(nearestPlace), false);
    else if (nearestPlace !== currentPlace) setCurrentPlace(nearestPlace);
  };

  const places = Array.from({ length: count + 2 * start }, (_, place) => place - start);
  return (
    <View
      ref={frame}
      style={[{ width }, style]}
      onTouchStart={() => setIsHeld(true)}
      onTouchEnd={() => setIsHeld(false)}
      onTouchCancel={() => setIsHeld(false)}
      onPointerEnter={holdByMouse(true)}
      onPointerLeave={holdByMouse(false)}
    >
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentOffset={firstOffset}
        scrollEventThrottle={16}
        onScroll={follow}
        onMomentumScrollEnd={follow}
      >
        {places.map((place) => (
          <View
            key={place}
            {...outOfReach(place !== currentPlace && !isScreenReaderOn)}
            style={{ width, ...oneAtATime }}
          >
            <PicturesDue value={duePages.includes(indexAt(place))}>
              {page(indexAt(place), place === currentPlace)}
            </PicturesDue>
          </View>
        ))}
      </ScrollView>
      {children?.(indexAt(currentPlace))}
    </View>
  );
}

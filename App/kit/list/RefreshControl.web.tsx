import { type ReactNode, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { colors, shadow } from '@/theme';
import Icon from '../icon/Icon';
import Loading from '../loading/Loading';

/** How far the list must be pulled to load again. */
const ENOUGH = 72;
const SIZE = 40;

interface Props {
  refreshing: boolean;
  onRefresh?: () => void;
  /** The list passes these two itself. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const touchOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches[0] ?? nativeEvent;

/**
 * Loads a list again when it is pulled down, as phones do. Browsers can't do that for a list inside
 * the page.
 */
export default function RefreshControl({ refreshing, onRefresh, style, children }: Props) {
  const frame = useRef<ViewInstance>(null);
  const start = useRef<{ pageX: number; pageY: number }>(undefined);
  // A ref, because a quick finger leaves the screen before its last move has been rendered.
  const reachedDistance = useRef(0);
  const [pulledDistance, setPulledDistance] = useState(0);

  const pullTo = (distance: number) => {
    reachedDistance.current = distance;
    setPulledDistance(distance);
  };
  const begin = (event: GestureResponderEvent) => {
    const [list] = (frame.current as unknown as HTMLElement).children;
    start.current = list && list.scrollTop <= 0 ? touchOf(event) : undefined;
  };
  const follow = (event: GestureResponderEvent) => {
    if (!start.current) return;
    const { pageX, pageY } = touchOf(event);
    const distance = pageY - start.current.pageY;
    // A finger that moves sideways or up doesn't pull.
    if (!reachedDistance.current && distance < Math.abs(pageX - start.current.pageX))
      start.current = undefined;
    else pullTo(Math.min(Math.max(distance, 0), ENOUGH * 1.5));
  };
  const end = () => {
    const isEnough = reachedDistance.current >= ENOUGH;
    start.current = undefined;
    pullTo(0);
    if (isEnough) onRefresh?.();
  };

  const shownDistance = refreshing ? ENOUGH : pulledDistance;
  return (
    <View
      ref={frame}
      onTouchStart={begin}
      onTouchMove={follow}
      onTouchEnd={end}
      onTouchCancel={end}
      style={style}
    >
      {children}
      {shownDistance > 0 && (
        <View
          style={[
            styles.sign,
            shadow,
            {
              opacity: Math.min(shownDistance / ENOUGH, 1),
              transform: [
                { translateY: shownDistance - SIZE },
                { rotate: `${shownDistance * 3}deg` },
              ],
            },
          ]}
        >
          {refreshing ? <Loading size="small" /> : <Icon name="refresh" color={colors.secondary} />}
        </View>
      )}
    </View>
  );
}

const styles = {
  sign: {
    position: 'absolute',
    top: 0,
    left: '50%',
    zIndex: 2,
    width: SIZE,
    height: SIZE,
    marginLeft: -SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: 'white',
    pointerEvents: 'none',
  },
} as const;

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { dimensions, space } from '@/theme';
import type { HomeBanner } from '@/types/content';
import Picture from '../kit/picture/Picture';
import { openBanner } from './banners';

const { width } = dimensions;
export const slideSize = { width, height: width * 0.75 };

const SHOWN = 4000;

/** How near to its place a page counts as arrived, in parts of its width. */
const REST = 0.005;

interface Props {
  banners: HomeBanner[];
  /** One picture has been here: the others may load, and the dots show. */
  hasPicture: boolean;
  onPicture: () => void;
}

/** Turns by itself and never ends: a copy of the other end stands at either side. */
export default function BannerSlider({ banners, hasPicture, onPicture }: Props) {
  const count = banners.length;
  const pages = count > 1 ? [...banners.slice(-1), ...banners, ...banners.slice(0, 1)] : banners;
  const start = count > 1 ? 1 : 0;

  const scroller = useRef<ScrollView>(null);
  const [page, setPage] = useState(start);
  const [isHeld, setIsHeld] = useState(false);
  const isFocused = useIsFocused();

  const show = (next: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: next * width, animated });

  const turnTo = useEffectEvent(show);
  useLayoutEffect(() => turnTo(start, false), [start]);

  useEffect(() => {
    if (!isFocused || isHeld || count < 2) return;
    const timer = setTimeout(() => turnTo(page + 1, true), SHOWN);
    return () => clearTimeout(timer);
  }, [isFocused, isHeld, count, page]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const shown = nativeEvent.contentOffset.x / width;
    const nearest = Math.round(shown);
    const isCopy = count > 1 && (nearest === 0 || nearest === count + 1);
    if (isCopy && Math.abs(shown - nearest) < REST) show(nearest ? 1 : count, false);
    else setPage(nearest);
  };

  return (
    <View
      style={slideSize}
      onTouchStart={() => setIsHeld(true)}
      onTouchEnd={() => setIsHeld(false)}
      onTouchCancel={() => setIsHeld(false)}
    >
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        contentOffset={{ x: start * width, y: 0 }}
        scrollEventThrottle={16}
        onScroll={follow}
        onMomentumScrollEnd={follow}
      >
        {pages.map((banner, index) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: the ends stand here twice
            key={index}
            role="button"
            aria-label={banner.img_alt || 'Promo'}
            aria-hidden={index !== page}
            tabIndex={index === page ? 0 : -1}
            onPress={() => openBanner(banner)}
            style={slideSize}
          >
            {/* The others don't hold up the one that is seen first. */}
            {(hasPicture || index === page) && (
              <Picture urgent path={banner.img_src} {...slideSize} onLoad={onPicture} />
            )}
          </Pressable>
        ))}
      </ScrollView>
      {hasPicture && count > 1 && (
        <View style={styles.dots}>
          {banners.map((_, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
              key={index}
              style={[styles.dot, (page - start + count) % count === index && styles.current]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: 34,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: space.xs,
    padding: space.xs,
    borderRadius: space.sm,
    // Keeps them in sight on light pictures.
    backgroundColor: 'rgba(25, 62, 109, 0.35)',
    pointerEvents: 'none',
  },
  dot: { width: 25, height: 3, borderRadius: 1.5, backgroundColor: 'rgba(255, 255, 255, 0.3)' },
  current: { backgroundColor: 'white' },
});

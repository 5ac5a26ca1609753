import { type ReactNode, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import SliderDots from '@/kit/slider/SliderDots';
import { colors, dimensions } from '@/theme';
import SliderArrows from './SliderArrows';

interface Props {
  items: ReactNode[];
  itemWidth: number;
  height: number;
  hasDots: boolean;
}

/** How near to its resting place an item counts as arrived, as a fraction of its width. */
const REST = 0.02;

/** Items side by side, of which one comes to rest at the left edge. */
export default function SnapSlider({ items, itemWidth, height, hasDots }: Props) {
  const scroller = useRef<ScrollViewInstance>(null);
  const [activeIndex, setActiveIndex] = useState(0);
  /** The last items never reach the left edge. */
  const lastStop = Math.max(0, Math.round(items.length - dimensions.width / itemWidth));

  const turn = (by: 1 | -1) => {
    const next = activeIndex + by;
    if (next < 0 || next >= items.length) return;
    setActiveIndex(next);
    scroller.current?.scrollTo({ x: Math.min(next, lastStop) * itemWidth, animated: true });
  };
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / itemWidth;
    const nearest = Math.round(position);
    if (Math.abs(position - nearest) < REST && nearest !== Math.min(activeIndex, lastStop))
      setActiveIndex(nearest);
  };

  return (
    <View>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        snapToInterval={itemWidth}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        onMomentumScrollEnd={handleScroll}
      >
        {items.map((item, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: items never move
            key={index}
            style={[styles.item, { width: itemWidth, minHeight: height }]}
          >
            {item}
          </View>
        ))}
      </ScrollView>
      <SliderArrows height={height} onTurn={turn} />
      {hasDots && (
        <SliderDots
          round
          count={items.length}
          current={activeIndex}
          color={colors.secondary}
          otherColor={colors.primary}
          style={styles.dots}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { alignItems: 'center', overflow: 'hidden' },
  dots: { alignSelf: 'flex-start', marginVertical: 5, marginLeft: 5 },
});

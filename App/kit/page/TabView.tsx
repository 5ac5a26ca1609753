import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { asGroup } from '@/platform/screenReader';
import { colors, dimensions, SecondaryTextMedium, space } from '@/theme';
import { oneAtATime } from '../slider/oneAtATime';
import Covered from './Covered';
import Front from './Front';

interface Props {
  /** A tab's content mounts when it is first seen, and stays; `count` is a badge by its title. */
  tabs: { title: string; count?: number; content: ReactNode }[];
  selected: number;
  onSelect: (index: number) => void;
  /** A tab mounts anew each time it is seen. */
  remountsTabs?: boolean;
}

/** A page counts as arrived when it is this near to its place, as a fraction of its width. */
const REST = 0.005;

/**
 * Pages side by side below a row of their titles; a swipe turns to the next. Modals of a tab wait
 * until it is selected.
 */
export default function TabView({ tabs, selected, onSelect, remountsTabs }: Props) {
  const [width, setWidth] = useState(dimensions.width);
  const scroller = useRef<ScrollViewInstance>(null);
  useLayoutEffect(() => {
    scroller.current?.scrollTo({ x: selected * width, animated: false });
  }, [selected, width]);

  /** The page beside the selected one that a swipe brings into sight. */
  const [comingTab, setComingTab] = useState<number>();
  const [seenTabs, setSeenTabs] = useState<number[]>([]);
  const visibleTabs = [selected, comingTab].filter((index) => index !== undefined);
  const mountedTabs = remountsTabs ? visibleTabs : seenTabs;
  if (visibleTabs.some((index) => !seenTabs.includes(index)))
    setSeenTabs([...seenTabs, ...visibleTabs]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / width;
    const nearestTab = Math.round(position);
    const hasArrived = Math.abs(position - nearestTab) < REST;
    setComingTab(hasArrived ? undefined : selected + Math.sign(position - selected));
    if (hasArrived && nearestTab !== selected) onSelect(nearestTab);
  };

  return (
    <View style={styles.all}>
      <View role="tablist" style={styles.bar}>
        {tabs.map(({ title, count }, index) => {
          const isSelected = index === selected;
          return (
            <Pressable
              key={title}
              role="tab"
              aria-selected={isSelected}
              onPress={() => onSelect(index)}
              style={[styles.tab, isSelected && styles.selected]}
            >
              <SecondaryTextMedium
                numberOfLines={2}
                style={[
                  styles.title,
                  tabs.length > 2 && styles.narrow,
                  !isSelected && styles.other,
                ]}
              >
                {title}
              </SecondaryTextMedium>
              {!!count && (
                <View style={styles.badge}>
                  <SecondaryTextMedium style={styles.count}>{count}</SecondaryTextMedium>
                </View>
              )}
            </Pressable>
          );
        })}
      </View>
      <ScrollView
        ref={scroller}
        testID="pages"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentOffset={{ x: selected * width, y: 0 }}
        scrollEventThrottle={16}
        onScroll={follow}
        onMomentumScrollEnd={follow}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {tabs.map(({ title, content }, index) => (
          <View key={title} style={{ width, height: '100%', ...oneAtATime }}>
            {mountedTabs.includes(index) && (
              <Front isInFront={index === selected}>
                <Covered isCovered={!visibleTabs.includes(index)}>
                  <View {...asGroup('tabpanel', title)} style={styles.all}>
                    {content}
                  </View>
                </Covered>
              </Front>
            )}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  bar: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
    backgroundColor: 'white',
  },
  tab: {
    flex: 1,
    flexDirection: 'row',
    gap: space.sm,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingTop: 3,
    paddingHorizontal: space.xs,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: colors.domvelaBlue },
  title: { flexShrink: 1, fontSize: 14, textAlign: 'center' },
  narrow: { fontSize: 13 },
  other: { color: 'black' },
  badge: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: colors.secondary,
  },
  count: { fontSize: 12, color: 'white' },
});

import { useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  Pressable,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
} from 'react-native';
import { colors, dimensions, PrimaryText, PrimaryTextBold, radii, space } from '@/theme';
import type { PromoTimeSlot } from '@/types/campaign';
import { hoursOf, statusOf } from './timeSlots';

interface Props {
  slots: PromoTimeSlot[];
  selected: number;
  onSelect: (index: number) => void;
}

/** A tab for each time slot of a promotion: over, running or to come. */
export default function SlotTabs({ slots, selected, onSelect }: Props) {
  const scroller = useRef<ScrollViewInstance>(null);
  /** In the evening, the slot that runs would be beyond the edge of the screen. */
  const [firstSelected] = useState(selected);
  const scrollHere = ({ nativeEvent }: LayoutChangeEvent) =>
    scroller.current?.scrollTo({ x: nativeEvent.layout.x - space.lg, animated: false });
  return (
    <ScrollView
      ref={scroller}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.tabs}
    >
      {slots.map((slot, index) => {
        const isSelected = index === selected;
        const color = isSelected ? 'white' : colors.secondary;
        return (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: two slots may have the same hours
            key={index}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(index)}
            onLayout={index === firstSelected ? scrollHere : undefined}
            style={[styles.tab, isSelected && styles.selected]}
          >
            <PrimaryTextBold style={{ color }}>{hoursOf(slot)}</PrimaryTextBold>
            <PrimaryText style={[styles.status, { color }]}>{statusOf(slot)}</PrimaryText>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: space.sm,
    paddingHorizontal: space.lg,
  },
  tab: {
    minWidth: dimensions.width * 0.28,
    alignItems: 'center',
    gap: 2,
    padding: space.sm,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.sm,
    backgroundColor: 'white',
  },
  selected: { borderColor: colors.secondary, backgroundColor: colors.secondary },
  status: { fontSize: 11 },
});

import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, SecondaryTextMedium, space } from '@/theme';
import { ShownTab } from '../modal/useInFront';

interface Props {
  /** A tab's content comes when it is first shown, and stays; a `count` tells what waits there. */
  tabs: { title: string; count?: number; content: ReactNode }[];
  selected: number;
  onSelect: (index: number) => void;
}

/** Pages side by side below a row of their titles. Modals of a tab wait until it is shown. */
export default function TabView({ tabs, selected, onSelect }: Props) {
  const [seen, setSeen] = useState([selected]);
  if (!seen.includes(selected)) setSeen([...seen, selected]);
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
      {tabs.map(({ title, content }, index) => {
        const isSelected = index === selected;
        return (
          seen.includes(index) && (
            <ShownTab key={title} value={isSelected}>
              <View
                role="tabpanel"
                aria-label={title}
                style={isSelected ? styles.all : styles.hidden}
              >
                {content}
              </View>
            </ShownTab>
          )
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  hidden: { display: 'none' },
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

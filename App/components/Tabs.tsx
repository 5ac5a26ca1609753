import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { colors, PrimaryTextBold, space } from '@/theme';
import Panes from './tabs/Panes';

interface Props<Key extends string> {
  tabs: readonly { key: Key; title: string }[];
  selected: Key;
  onSelect: (key: Key) => void;
  /** Draws the content of a tab; it is asked for once the tab is first shown. */
  children: (key: Key) => ReactNode;
}

/** A row of tabs and the content of the selected one; on phones a swipe changes it as well. */
export default function Tabs<Key extends string>({
  tabs,
  selected,
  onSelect,
  children,
}: Props<Key>) {
  return (
    <View style={styles.all}>
      <View role="tablist" style={styles.edge}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        >
          {tabs.map(({ key, title }) => (
            <Pressable
              key={key}
              role="tab"
              aria-selected={key === selected}
              onPress={() => onSelect(key)}
              style={[styles.tab, key === selected && styles.selected]}
            >
              <PrimaryTextBold style={[styles.title, key === selected && styles.selectedTitle]}>
                {title}
              </PrimaryTextBold>
            </Pressable>
          ))}
        </ScrollView>
      </View>
      <Panes keys={tabs.map(({ key }) => key)} selected={selected} onSelect={onSelect}>
        {children}
      </Panes>
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  edge: { borderBottomWidth: 1, borderBottomColor: colors.lightGrey, backgroundColor: 'white' },
  row: { flexGrow: 1 },
  tab: {
    flexGrow: 1,
    alignItems: 'center',
    paddingHorizontal: space.md,
    paddingVertical: 14,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: colors.domvelaBlue },
  title: { fontSize: 13 },
  selectedTitle: { color: colors.domvelaBlue },
});

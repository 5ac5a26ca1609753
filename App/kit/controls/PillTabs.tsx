import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { colors, PrimaryTextMedium, radii, space } from '@/theme';

interface Props {
  titles: string[];
  selected: number;
  onSelect: (index: number) => void;
}

/** A row of pills. The chosen one tells what is shown below. */
export default function PillTabs({ titles, selected, onSelect }: Props) {
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.reach}
      contentContainerStyle={styles.row}
    >
      {titles.map((title, index) => {
        const isSelected = index === selected;
        return (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: two may have one title
            key={index}
            role="tab"
            aria-selected={isSelected}
            hitSlop={6}
            onPress={() => onSelect(index)}
            style={[styles.pill, isSelected && styles.selected]}
          >
            <PrimaryTextMedium
              allowFontScaling={false}
              style={[styles.title, isSelected && styles.selectedTitle]}
            >
              {title}
            </PrimaryTextMedium>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // The scroll view would cut off the `hitSlop` of its pills.
  reach: { marginVertical: -5 },
  row: { gap: space.sm, paddingHorizontal: space.lg, paddingVertical: 5 },
  pill: {
    justifyContent: 'center',
    height: 34,
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.sm,
    backgroundColor: 'white',
  },
  selected: { borderColor: colors.domvelaBlue, backgroundColor: colors.domvelaBlue },
  title: { fontSize: 13, color: colors.domvelaBlue },
  selectedTitle: { color: 'white' },
});

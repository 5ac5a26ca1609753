import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, SecondaryTextMedium, shadow, space } from '@/theme';
import RemovalDialog, { type Removal } from './line/RemovalDialog';

interface Props {
  /** What a screen reader calls the group of lines below. */
  label: string;
  /** Shows the links that remove all lines of the group or move them to the wishlist. */
  hasLinks: boolean;
  onDelete: () => void;
  onWishlist: () => void;
  children: ReactNode;
}

/** Widens the touch area of the links, which are high enough for a thumb. */
const sideSlop = { left: 8, right: 8 };

/** The bar above a group of cart lines. */
export default function LineGroupBar({ label, hasLinks, onDelete, onWishlist, children }: Props) {
  const [chosenRemoval, setChosenRemoval] = useState<Removal | null>(null);
  return (
    <View role="group" aria-label={label} style={styles.bar}>
      {children}
      {hasLinks && (
        <View style={styles.links}>
          <Pressable
            role="button"
            hitSlop={sideSlop}
            onPress={() => setChosenRemoval('move')}
            style={styles.link}
          >
            <SecondaryTextMedium style={styles.text}>Pindahkan ke Wishlist</SecondaryTextMedium>
          </Pressable>
          <View style={styles.rule} />
          <Pressable
            role="button"
            hitSlop={sideSlop}
            onPress={() => setChosenRemoval('remove')}
            style={styles.link}
          >
            <SecondaryTextMedium style={styles.text}>Hapus</SecondaryTextMedium>
          </Pressable>
        </View>
      )}
      <RemovalDialog
        removal={chosenRemoval}
        onClose={() => setChosenRemoval(null)}
        onRemove={onDelete}
        onMove={onWishlist}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 48,
    // With large text, the links wrap onto a second line.
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.sm,
    paddingHorizontal: space.lg,
    backgroundColor: 'white',
    ...shadow,
  },
  text: { fontSize: 12 },
  links: { flexDirection: 'row', alignItems: 'center', gap: space.sm, marginLeft: 'auto' },
  link: { minHeight: 44, justifyContent: 'center' },
  rule: { width: 1, height: 16, backgroundColor: colors.lightGrey },
});

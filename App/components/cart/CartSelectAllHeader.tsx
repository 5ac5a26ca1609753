import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Tick from '@/kit/controls/Tick';
import {
  colors,
  PrimaryTextBold,
  PrimaryTextMedium,
  SecondaryTextMedium,
  shadow,
  space,
} from '@/theme';
import RemovalDialog, { type Removal } from './line/RemovalDialog';

interface Props {
  /** The bar is the heading of the lines that can't be bought, without a box to tick. */
  disclude?: boolean;
  checkbox?: boolean;
  /** The cart is loading, so the box can't be tapped. */
  isLocked?: boolean;
  /** Shows the links that remove all lines of the group or move them to the wishlist. */
  rightCompVisible?: boolean;
  onPressCheckbox?: () => void;
  onPressDelete: () => void;
  onPressWishlist: () => void;
}

const OFF = 'Produk tidak dapat diproses';

/** The bar above a group of cart lines. */
export default function CartSelectAllHeader(props: Props) {
  const { disclude, checkbox = false, isLocked = false, rightCompVisible } = props;
  const [asked, setAsked] = useState<Removal | null>(null);
  return (
    <View role="group" aria-label={disclude ? OFF : 'Produk yang dipilih'} style={styles.bar}>
      {disclude ? (
        <PrimaryTextBold role="heading" style={[styles.text, styles.title]}>
          {OFF}
        </PrimaryTextBold>
      ) : (
        <Pressable
          role="checkbox"
          aria-checked={checkbox}
          aria-label="Pilih Semua"
          aria-disabled={isLocked}
          disabled={isLocked}
          onPress={props.onPressCheckbox}
          style={styles.box}
        >
          <Tick isOn={checkbox} isLocked={isLocked} />
          <PrimaryTextMedium style={styles.text}>Pilih Semua</PrimaryTextMedium>
        </Pressable>
      )}
      {rightCompVisible && (
        <View style={styles.links}>
          <Pressable role="button" hitSlop={8} onPress={() => setAsked('move')} style={styles.link}>
            <SecondaryTextMedium style={styles.text}>Pindahkan ke Wishlist</SecondaryTextMedium>
          </Pressable>
          <View style={styles.rule} />
          <Pressable
            role="button"
            hitSlop={8}
            onPress={() => setAsked('remove')}
            style={styles.link}
          >
            <SecondaryTextMedium style={styles.text}>Hapus</SecondaryTextMedium>
          </Pressable>
        </View>
      )}
      <RemovalDialog
        asked={asked}
        onClose={() => setAsked(null)}
        onRemove={props.onPressDelete}
        onMove={props.onPressWishlist}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 48,
    // Large letters take two lines.
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.sm,
    paddingHorizontal: space.lg,
    backgroundColor: 'white',
    ...shadow,
  },
  box: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: space.sm },
  text: { fontSize: 12 },
  title: { flexShrink: 1 },
  links: { flexDirection: 'row', alignItems: 'center', gap: space.sm, marginLeft: 'auto' },
  link: { minHeight: 44, justifyContent: 'center' },
  rule: { width: 1, height: 16, backgroundColor: colors.lightGrey },
});

import { Pressable, StyleSheet } from 'react-native';
import TickBox from '@/kit/controls/TickBox';
import { PrimaryTextMedium, space } from '@/theme';
import LineGroupBar from './LineGroupBar';

interface Props {
  checkbox?: boolean;
  /** The cart is loading, so the box can't be tapped. */
  isLocked?: boolean;
  /** Some lines are ticked: shows the links that remove them or move them to the wishlist. */
  rightCompVisible?: boolean;
  onPressCheckbox?: () => void;
  onPressDelete: () => void;
  onPressWishlist: () => void;
}

/** The bar with the box that ticks all lines that can be bought. */
export default function CartSelectAllHeader({
  checkbox = false,
  isLocked = false,
  rightCompVisible = false,
  onPressCheckbox,
  onPressDelete,
  onPressWishlist,
}: Props) {
  return (
    <LineGroupBar
      label="Produk yang dipilih"
      hasLinks={rightCompVisible}
      onDelete={onPressDelete}
      onWishlist={onPressWishlist}
    >
      <Pressable
        role="checkbox"
        aria-checked={checkbox}
        aria-label="Pilih Semua"
        aria-disabled={isLocked}
        disabled={isLocked}
        onPress={onPressCheckbox}
        style={styles.box}
      >
        <TickBox isOn={checkbox} isLocked={isLocked} />
        <PrimaryTextMedium style={styles.text}>Pilih Semua</PrimaryTextMedium>
      </Pressable>
    </LineGroupBar>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: space.sm },
  text: { fontSize: 12 },
});

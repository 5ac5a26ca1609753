import { Pressable, StyleSheet } from 'react-native';
import TickBox from '@/kit/controls/TickBox';
import { space } from '@/theme';
import type { CartItem } from '@/types/cart';
import { useIsCartBusy } from '../useIsCartBusy';
import { useLineUpdate } from './useLineUpdate';

/** The box that says whether a line is bought. It takes no taps while the cart is loading. */
export default function LineTick({ line }: { line: CartItem }) {
  const isLocked = useIsCartBusy();
  const update = useLineUpdate(line);
  const { name, is_checked } = line;
  return (
    <Pressable
      role="checkbox"
      aria-checked={is_checked}
      aria-disabled={isLocked}
      aria-label={`Pilih ${name}`}
      disabled={isLocked}
      hitSlop={{ top: 12, bottom: 12, left: 16, right: 8 }}
      onPress={() => update({ is_checked: !is_checked })}
      style={styles.box}
    >
      <TickBox isOn={is_checked} isLocked={isLocked} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'flex-start', paddingVertical: space.xs },
});

import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useKeyboardOpen } from '@/kit/page/useKeyboardOpen';
import { keptText } from '@/platform/keep';
import { colors, PrimaryTextBold, PrimaryTextMedium, radii, space } from '@/theme';

const closedMark = keptText('cart_hint_seen');

/** Explains the checkboxes once, below the bar with "Pilih Semua". */
export default function CartCoachMark() {
  const [isShown, setIsShown] = useState(false);
  // On a low phone the line whose quantity is typed needs the room.
  const isTyping = useKeyboardOpen();

  useEffect(() => {
    closedMark.read().then((mark) => setIsShown(mark === null));
  }, []);

  if (!isShown || isTyping) return null;
  const close = () => {
    setIsShown(false);
    closedMark.write('1');
  };
  return (
    <View role="note" style={styles.card}>
      <View style={styles.tip} />
      <PrimaryTextMedium style={styles.text}>
        Centang produk yang ingin Anda beli. Yang lain tetap tersimpan di keranjang.
      </PrimaryTextMedium>
      <Pressable role="button" hitSlop={16} onPress={close}>
        <PrimaryTextBold style={styles.text}>Mengerti</PrimaryTextBold>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: space.md,
    marginBottom: space.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.lg,
    borderRadius: radii.md,
    backgroundColor: colors.domvelaBlue,
  },
  tip: {
    position: 'absolute',
    top: -6,
    left: 10,
    width: 14,
    height: 14,
    transform: 'rotate(45deg)',
    backgroundColor: colors.domvelaBlue,
  },
  text: { flexShrink: 1, color: 'white', fontSize: 13, lineHeight: 18 },
});

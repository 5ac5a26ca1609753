import { StyleSheet, View } from 'react-native';
import { radii, SecondaryTextMedium } from '@/theme';
import Bubble from './Bubble';
import type { MarksProps } from './marksProps';
import Spotlight, { lit } from './Spotlight';

const TEXT = 'Tekan kartu untuk menampilkan barcode';

/** Leaves the member card lit, and says what a tap on it does. */
export default function ProfileMarks({ open, onFinish }: MarksProps) {
  return (
    <Spotlight open={open} control="member-card" label={`${TEXT}. Tutup`} onPress={onFinish}>
      {({ x, y, width, height }) => (
        <>
          <View style={[styles.frame, { left: x, top: y, width, height }]} />
          <Bubble place={{ x, y, width, height }}>
            <SecondaryTextMedium style={styles.text}>{TEXT}</SecondaryTextMedium>
          </Bubble>
        </>
      )}
    </Spotlight>
  );
}

const styles = StyleSheet.create({
  frame: {
    ...lit,
    borderWidth: 3,
    borderColor: 'white',
    borderRadius: radii.md,
  },
  text: { fontSize: 15, lineHeight: 22, textAlign: 'center' },
});

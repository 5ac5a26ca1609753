import { StyleSheet, View } from 'react-native';
import { PrimaryTextMedium, space } from '@/theme';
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
          <PrimaryTextMedium style={[styles.text, { top: y + height + space.xs }]}>
            {TEXT}
          </PrimaryTextMedium>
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
    borderRadius: 10,
  },
  text: {
    position: 'absolute',
    width: '100%',
    color: 'white',
    // Fits between the card and its owner's name.
    fontSize: 13,
    lineHeight: 16,
    textAlign: 'center',
  },
});

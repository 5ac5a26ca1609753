import { StyleSheet } from 'react-native';
import { PrimaryTextMedium, space } from '@/theme';
import Light from './Light';
import type { MarksProps } from './marksProps';
import Spotlight from './Spotlight';

const TEXT = 'Tekan kartu untuk menampilkan barcode';

/** Leaves the member card lit, and says what a tap on it does. */
export default function ProfileMarks({ open, onFinish }: MarksProps) {
  return (
    <Spotlight open={open} control="member-card" label={`${TEXT}. Tutup`} onPress={onFinish}>
      {(card) => (
        <>
          <Light place={card} radius={10} style={styles.frame} />
          <PrimaryTextMedium style={[styles.text, { top: card.y + card.height + space.xs }]}>
            {TEXT}
          </PrimaryTextMedium>
        </>
      )}
    </Spotlight>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 3, borderColor: 'white' },
  text: {
    position: 'absolute',
    width: '100%',
    color: 'white',
    // The text fits between the card and the name of its owner.
    fontSize: 13,
    lineHeight: 16,
    textAlign: 'center',
  },
});

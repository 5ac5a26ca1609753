import { StyleSheet } from 'react-native';
import { PrimaryTextMedium, textScale } from '@/theme';
import Light from './Light';
import type { MarksProps } from './marksProps';
import Spotlight from './Spotlight';

const TEXT = 'Tekan kartu untuk menampilkan barcode';

/** The space between the card and the name of its owner, where the text has to fit. */
const ROOM = 20;
const LINE = 16;
const ABOVE = Math.max(ROOM - LINE * textScale, 0);

/** Highlights the member card, and explains what a tap on it does. */
export default function ProfileMarks({ open, onFinish }: MarksProps) {
  return (
    <Spotlight open={open} control="member-card" label={`${TEXT}. Tutup`} onPress={onFinish}>
      {(card) => (
        <>
          <Light place={card} radius={10} style={styles.frame} />
          <PrimaryTextMedium style={[styles.text, { top: card.y + card.height + ABOVE }]}>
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
    fontSize: 13,
    lineHeight: LINE,
    textAlign: 'center',
  },
});

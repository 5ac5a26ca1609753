import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import IconButton from '@/kit/controls/IconButton';
import SpeechBubble from '@/kit/text/SpeechBubble';
import { keptText } from '@/platform/keep';
import { colors, PrimaryTextMedium, shadow, space } from '@/theme';

const closedMark = keptText('SpecialOffer');

/** Says what the pills above are for, until it is closed. */
export default function OfferHint() {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    closedMark.read().then((mark) => setIsDue(mark === null));
  }, []);

  if (!isDue) return null;
  const close = () => {
    setIsDue(false);
    closedMark.write('true');
  };
  return (
    <View style={styles.place}>
      <SpeechBubble bubbleFilled bubblePosition={30} style={[styles.bubble, shadow]}>
        <PrimaryTextMedium style={styles.text}>
          Pilih penawaran untuk melihat produk di dalamnya.
        </PrimaryTextMedium>
        <IconButton
          icon="close"
          label="Tutup petunjuk"
          size={18}
          color="white"
          hitSlop={14}
          onPress={close}
        />
      </SpeechBubble>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Lies over the next section without moving it. */
  place: { zIndex: 1, height: 0, marginTop: -space.md },
  bubble: {
    position: 'absolute',
    left: space.lg,
    right: space.lg,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderWidth: 0,
    backgroundColor: colors.domvelaBlue,
  },
  text: { flex: 1, fontSize: 13, lineHeight: 18, color: 'white' },
});

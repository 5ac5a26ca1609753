import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Bubble from '@/components/coachMarks/Bubble';
import { hideCoachMarkRating, isRatingHintDue } from '@/components/rating/ratingRecord';
import Button from '@/kit/controls/Button';
import IconButton from '@/kit/controls/IconButton';
import FadingModal from '@/kit/modal/FadingModal';
import { colors, dimensions, PrimaryTextMedium, SecondaryTextMedium, space } from '@/theme';

interface Props {
  /** The hint waits until the entry has a position, but always points at the same place. */
  position?: number;
  coachText?: string;
  buttonText?: string;
  /** Called when the hint opens or closes. */
  showCoachMark?: (visible: boolean) => void;
}

const ENTRY = { x: 0, width: dimensions.width, height: 66 };
const BELOW_STATUS_BAR = 225;

/**
 * Offered to code added by a build: points once at a "Review Aplikasi" entry, which the app itself
 * lacks.
 */
export default function CustomInAppCoachMark({
  position,
  coachText = '',
  buttonText = 'OK',
  showCoachMark,
}: Props) {
  const { top } = useSafeAreaInsets();
  const [isVisible, setIsVisible] = useState(false);
  const y = top + BELOW_STATUS_BAR;

  useEffect(() => {
    isRatingHintDue().then((isDue) => {
      if (!isDue) return;
      setIsVisible(true);
      hideCoachMarkRating();
    });
  }, []);

  const tell = useEffectEvent((isShown: boolean) => showCoachMark?.(isShown));
  useEffect(() => tell(isVisible), [isVisible]);

  const close = () => setIsVisible(false);
  return (
    <FadingModal
      label={coachText}
      open={isVisible && Boolean(position)}
      onRequestClose={close}
      style={styles.background}
    >
      <View style={[styles.strip, { top: y }]}>
        <View style={styles.entry}>
          <PrimaryTextMedium style={styles.entryText}>Review Aplikasi</PrimaryTextMedium>
        </View>
      </View>
      <Bubble place={{ ...ENTRY, y }}>
        <View style={styles.line}>
          <SecondaryTextMedium style={styles.text}>{coachText}</SecondaryTextMedium>
          <IconButton
            icon="close"
            label="Tutup"
            size={20}
            color={colors.primary}
            hitSlop={16}
            onPress={close}
          />
        </View>
        <Button small title={buttonText} onPress={close} style={styles.button} />
      </Bubble>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: 'rgba(0, 0, 0, 0.55)' },
  strip: {
    position: 'absolute',
    width: ENTRY.width,
    height: ENTRY.height,
    padding: space.sm,
    backgroundColor: 'white',
  },
  entry: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.domvelaBlue,
  },
  entryText: { color: 'white', fontSize: 15 },
  line: { flexDirection: 'row', gap: space.md },
  text: { flex: 1, fontSize: 14, lineHeight: 21 },
  button: {
    width: 59,
    height: 28,
    minHeight: 28,
    paddingHorizontal: 0,
    alignSelf: 'flex-end',
    marginTop: space.sm,
  },
});

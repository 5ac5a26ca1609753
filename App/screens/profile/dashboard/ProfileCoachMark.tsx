import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Overlay from '@/components/modal/Overlay';
import { storage } from '@/platform/storage';
import { useAppDispatch } from '@/store/hooks';
import UserActions from '@/store/user';
import { PrimaryTextBold, radii, space } from '@/theme';
import { CARD } from './cardSize';
import { PROFILE_SEEN } from './profileSeen';

const TEXT = 'Tekan kartu untuk menampilkan barcode';

/** The title bar and the distance of the card from it. */
const ABOVE_CARD = 72;

/** Shows once that the member card can be tapped. */
export default function ProfileCoachMark() {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    let isWanted = true;
    storage.getItem(PROFILE_SEEN).then(
      (seen) => isWanted && setIsOpen(!seen),
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, []);

  const finish = async () => {
    try {
      await storage.setItem(PROFILE_SEEN, 'true');
      setIsOpen(false);
      dispatch(UserActions.userRequest());
    } catch {
      // The next tap tries again.
    }
  };

  return (
    <Overlay
      role="dialog"
      label={TEXT}
      open={isOpen}
      arrival={200}
      departure={150}
      onRequestClose={finish}
    >
      {(progress) => (
        <Animated.View style={[styles.all, { opacity: progress }]}>
          <Pressable
            role="button"
            aria-label={`${TEXT}. Tutup`}
            onPress={finish}
            style={[styles.veil, { paddingTop: top + ABOVE_CARD }]}
          >
            <View style={styles.frame} />
            <PrimaryTextBold style={styles.text}>{TEXT}</PrimaryTextBold>
          </Pressable>
        </Animated.View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  veil: { flex: 1, alignItems: 'center', gap: space.lg, overflow: 'hidden' },
  /** All but the card is dimmed. */
  frame: {
    ...CARD,
    borderWidth: 3,
    borderColor: 'white',
    borderRadius: radii.md,
    boxShadow: '0 0 0 1500px rgba(0, 0, 0, 0.7)',
  },
  text: {
    width: CARD.width,
    padding: space.lg,
    borderRadius: radii.md,
    color: 'white',
    backgroundColor: 'black',
    fontSize: 15,
    textAlign: 'center',
  },
});

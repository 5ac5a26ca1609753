import { useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PrimaryText, space } from '@/theme';
import { movesNatively } from '../motion/nativeDriver';

interface Props {
  /** Shown whenever it changes to another text. */
  message?: string | null;
  /** How long it stays, in milliseconds. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
}

/** A message across the top of its parent, which disappears by itself. */
export default function MessageToast({ message = null, duration = 250, style }: Props) {
  const [shownMessage, setShownMessage] = useState('');
  const [opacity] = useState(() => new Animated.Value(0));
  const lastMessage = useRef(message);
  useEffect(() => {
    const isNew = message !== lastMessage.current;
    lastMessage.current = message;
    if (!isNew || !message) return;
    setShownMessage(message);
    Animated.sequence([
      Animated.timing(opacity, { toValue: 1, duration: 750, useNativeDriver: movesNatively }),
      Animated.delay(duration),
      Animated.timing(opacity, { toValue: 0, duration: 1500, useNativeDriver: movesNatively }),
    ]).start(({ finished }) => finished && setShownMessage(''));
  }, [message, duration, opacity]);

  if (!shownMessage) return null;
  return (
    <Animated.View style={[styles.bar, style, { opacity }]}>
      <PrimaryText role="status" style={styles.text}>
        {shownMessage}
      </PrimaryText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    zIndex: 1,
    width: '100%',
    padding: space.md,
    backgroundColor: '#049372',
    pointerEvents: 'none',
  },
  text: { color: 'white', textAlign: 'center' },
});

import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dimensions, PrimaryTextMedium, radii, space } from '@/theme';
import { onToast } from './toasts';

/** In milliseconds: a sentence takes longer to read than a few words. */
const timeFor = (text: string) => (text.length > 40 ? 4000 : 2000);

/** Shows the toasts of the whole app; AppRoot holds it once. */
export default function Toast() {
  const [text, setText] = useState<string | null>(null);

  useEffect(() => onToast(setText), []);

  useEffect(() => {
    if (!text) return;
    const timer = setTimeout(() => setText(null), timeFor(text));
    return () => clearTimeout(timer);
  }, [text]);

  if (!text) return null;
  return (
    <View style={styles.place} role="status" aria-live="polite">
      <PrimaryTextMedium style={styles.text}>{text}</PrimaryTextMedium>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: 25,
    left: 25,
    bottom: dimensions.height * 0.3,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  text: {
    color: 'white',
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
    borderRadius: radii.lg,
    backgroundColor: 'rgba(25, 40, 62, 0.9)',
  },
});

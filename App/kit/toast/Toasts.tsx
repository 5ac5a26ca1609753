import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/theme';
import Toast from './Toast';
import { onToast } from './toasts';

/** Shows the toasts of the whole app, each one for as long as it takes to read; AppRoot holds it once. */
export default function Toasts() {
  const count = useRef(0);
  const [shown, setShown] = useState<{ id: number; text: string }[]>([]);

  useEffect(
    () =>
      onToast((text) => {
        count.current += 1;
        const next = { id: count.current, text };
        // The same again only stays longer.
        setShown((before) => [...before.filter((each) => each.text !== text), next]);
      }),
    [],
  );

  if (!shown.length) return null;
  return (
    <View style={styles.place} role="status">
      {shown.map(({ id, text }) => (
        <Toast
          key={id}
          text={text}
          onEnd={() => setShown((before) => before.filter((each) => each.id !== id))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: 25,
    left: 25,
    bottom: '30%',
    alignItems: 'center',
    gap: space.sm,
    pointerEvents: 'none',
  },
});

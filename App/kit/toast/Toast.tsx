import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { say } from '@/platform/screenReader';
import { PrimaryTextMedium, radii, space } from '@/theme';

interface Props {
  text: string;
  onEnd: () => void;
}

/** In milliseconds: a sentence takes longer to read than a few words. */
const timeFor = ({ length }: string) => 1500 + 60 * length;

export default function Toast({ text, onEnd }: Props) {
  const end = useEffectEvent(onEnd);
  useEffect(() => say(text), [text]);
  useEffect(() => {
    const timer = setTimeout(() => end(), timeFor(text));
    return () => clearTimeout(timer);
  }, [text]);
  return <PrimaryTextMedium style={styles.text}>{text}</PrimaryTextMedium>;
}

const styles = StyleSheet.create({
  text: {
    color: 'white',
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
    borderRadius: radii.lg,
    backgroundColor: 'rgba(25, 40, 62, 0.9)',
  },
});

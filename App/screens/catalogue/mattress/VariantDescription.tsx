import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import SpeechBubble from '@/kit/text/SpeechBubble';
import { PrimaryText, space } from '@/theme';

interface Props extends Omit<ComponentProps<typeof SpeechBubble>, 'children'> {
  text?: string;
}

/** The description of a card, in a speech bubble. */
export default function VariantDescription({ text, style, ...bubble }: Props) {
  return (
    <SpeechBubble {...bubble} style={[styles.bubble, style]}>
      <PrimaryText style={styles.text}>{text}</PrimaryText>
    </SpeechBubble>
  );
}

const styles = StyleSheet.create({
  bubble: { padding: space.md },
  text: { fontSize: 13, lineHeight: 30, textAlign: 'center' },
});

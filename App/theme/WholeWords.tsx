import { type ComponentProps, useState } from 'react';
import { PixelRatio, Text } from 'react-native';
import { wordsIn } from './wordsIn';

type Props = ComponentProps<typeof Text>;

/** What a line has of the word within which it ends: 1 where all words are whole. */
function shareOfWord(lines: { text: string }[]): number {
  for (const [index, { text }] of lines.entries()) {
    const next = lines[index + 1]?.text ?? '';
    if (!/\w$/.test(text) || !/^\w/.test(next)) continue;
    const [begun = '', rest = ''] = [/\S+$/.exec(text)?.[0], /^\S+/.exec(next)?.[0]];
    return begun.length / (begun.length + rest.length);
  }
  return 1;
}

/**
 * A text that follows the phone's text size only as far as its longest word fits into a line: phones
 * would break it anywhere.
 */
export default function WholeWords({
  maxFontSizeMultiplier: usual = Number.POSITIVE_INFINITY,
  ...props
}: Props) {
  const words = wordsIn(props.children);
  // Another text in the same place may have room.
  const [fitted, setFitted] = useState({ words, most: usual });
  const most = fitted.words === words ? fitted.most : usual;
  return (
    <Text
      {...props}
      maxFontSizeMultiplier={most}
      onTextLayout={({ nativeEvent }) => {
        const share = shareOfWord(nativeEvent.lines);
        const fitting = Math.max(1, Math.min(most, PixelRatio.getFontScale()) * share);
        // A word that is too long in its usual size stays broken.
        if (share < 1 && fitting < most) setFitted({ words, most: fitting });
      }}
    />
  );
}

import { type ComponentProps, useState } from 'react';
import { PixelRatio, Text } from 'react-native';
import { wordsIn } from './wordsIn';

type Props = ComponentProps<typeof Text>;

/** How much of a broken word fits before the line break, from 0 to 1; 1 if no word is broken. */
function shareOfWord(lines: { text: string }[]): number {
  for (const [index, { text }] of lines.entries()) {
    const nextLine = lines[index + 1]?.text ?? '';
    if (!/\w$/.test(text) || !/^\w/.test(nextLine)) continue;
    const [wordStart = '', wordEnd = ''] = [/\S+$/.exec(text)?.[0], /^\S+/.exec(nextLine)?.[0]];
    return wordStart.length / (wordStart.length + wordEnd.length);
  }
  return 1;
}

/**
 * A text that follows the phone's text size only as far as its longest word fits into a line:
 * phones would break it anywhere.
 */
export default function WholeWords({
  maxFontSizeMultiplier: usualScale = Number.POSITIVE_INFINITY,
  ...props
}: Props) {
  const words = wordsIn(props.children);
  // Holds for these words only: the next text shown here may fit.
  const [lastFit, setLastFit] = useState({ words, maxScale: usualScale });
  const maxScale = lastFit.words === words ? lastFit.maxScale : usualScale;
  return (
    <Text
      {...props}
      maxFontSizeMultiplier={maxScale}
      onTextLayout={({ nativeEvent }) => {
        const share = shareOfWord(nativeEvent.lines);
        const fittingScale = Math.max(1, Math.min(maxScale, PixelRatio.getFontScale()) * share);
        // A word that is too long in its usual size stays broken.
        if (share < 1 && fittingScale < maxScale) setLastFit({ words, maxScale: fittingScale });
      }}
    />
  );
}

import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard, Text, type TextInstance, type TextProps } from 'react-native';
import { bringIntoSight } from '@/platform/bringIntoSight';
import { say } from '@/platform/screenReader';
import { IsOnTop } from './IsOnTop';
import { wordsIn } from './wordsIn';

/**
 * A text that screen readers announce when it appears or changes, as soon as nothing covers it.
 * While the keyboard is open, the page also scrolls to an error: it may be behind the keyboard, or
 * far above the button.
 */
export default function SaidText(props: TextProps) {
  const words = wordsIn(props.children);
  const isOnTop = useContext(IsOnTop);
  const text = useRef<TextInstance>(null);
  const announcedText = useRef('');
  const tell = useEffectEvent((newText: string) => {
    if (newText === announcedText.current) return;
    announcedText.current = newText;
    if (!newText) return;
    say(newText);
    if (props.role === 'alert' && Keyboard.isVisible() && text.current)
      bringIntoSight(text.current);
  });
  useEffect(() => {
    if (isOnTop) tell(words);
  }, [isOnTop, words]);
  // VoiceOver would stop at a text that is still empty.
  return <Text ref={text} accessible={words ? undefined : false} {...props} />;
}

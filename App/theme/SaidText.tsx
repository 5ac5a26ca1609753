import { createContext, useContext, useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard, Text, type TextInstance, type TextProps } from 'react-native';
import { bringIntoSight } from '@/platform/bringIntoSight';
import { say } from '@/platform/screenReader';
import { wordsIn } from './wordsIn';

/** Whether nothing lies over a part: its page is in front, and no dialog that it doesn't stand in is open. */
export const IsOnTop = createContext(true);

/**
 * A text that screen readers say when it appears, and when it changes, but not before it is on top. An error
 * also comes into sight while the keyboard leaves little room: it may stand below that, or far above the
 * button.
 */
export default function SaidText(props: TextProps) {
  const words = wordsIn(props.children);
  const isOnTop = useContext(IsOnTop);
  const text = useRef<TextInstance>(null);
  const told = useRef('');
  const tell = useEffectEvent((changed: string) => {
    if (changed === told.current) return;
    told.current = changed;
    if (!changed) return;
    say(changed);
    if (props.role === 'alert' && Keyboard.isVisible() && text.current)
      bringIntoSight(text.current);
  });
  useEffect(() => {
    if (isOnTop) tell(words);
  }, [isOnTop, words]);
  // VoiceOver would stop at one that waits for something to say.
  return <Text ref={text} accessible={words ? undefined : false} {...props} />;
}

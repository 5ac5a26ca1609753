import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useContext } from 'react';

function whenInFront(screen: NavigationProp<ParamListBase> | undefined, step: () => void) {
  if (!screen || screen.isFocused()) return step();
  const stop = screen.addListener('focus', () => {
    stop();
    step();
  });
}

/** Takes the next step of a page at once, or when the shopper comes back to the page. */
export function useWhenHere() {
  const screen = useContext(NavigationContext);
  return (step: () => void) => whenInFront(screen, step);
}

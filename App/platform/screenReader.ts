import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has the phone's screen reader say something, after what it is saying. */
export const say = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Whether the shopper listens to the screen. */
export function useScreenReader() {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(setIsOn);
    const listener = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn);
    return () => listener.remove();
  }, []);
  return isOn;
}

import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Has the phone's screen reader say something, after what it is saying. */
export const say = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Whether a field is named while something stands in it. TalkBack says that in place of the name. */
export const namesFilledFields = Platform.OS === 'ios';

/** Whether a group is named: phones say only what lies in it. */
export const namesGroups = false;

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

import { useEffect, useState } from 'react';
import { AccessibilityInfo, type HostInstance, Platform, TextInput } from 'react-native';

const sayNow = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Longer than a page takes to slide in: before that, nothing of it can be read. */
const ARRIVAL = 600;

/** What a page that is coming has to say. */
let waiting: string[] | null = null;

/** Has the phone's screen reader say something, after what it is saying. */
export function say(text: string) {
  if (waiting) waiting.push(text);
  else sayNow(text);
}

/**
 * Leads who listens to a page that comes, or comes back: phones would leave them at a control of the page
 * before. They hear its `start`, and then what the page has to say. Gives a function that ends it early.
 */
export function leadTo(start: () => HostInstance | null) {
  const told: string[] = [];
  waiting = told;
  const end = () => {
    if (waiting === told) waiting = null;
    for (const text of told.splice(0)) sayNow(text);
  };
  const timer = setTimeout(() => {
    const place = start();
    // Who types is at the field already.
    if (place && TextInput.State.currentlyFocusedInput()) sayNow(place.textContent);
    else if (place) AccessibilityInfo.sendAccessibilityEvent(place, 'focus');
    end();
  }, ARRIVAL);
  return () => {
    clearTimeout(timer);
    end();
  };
}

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

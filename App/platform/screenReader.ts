import { useSyncExternalStore } from 'react';
import {
  AccessibilityInfo,
  type HostInstance,
  Platform,
  type Role,
  TextInput,
  type ViewProps,
} from 'react-native';
import { createListeners } from '@/basics/listeners';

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

const isTalkBack = Platform.OS === 'android';

/**
 * What names a field below the text of that id. TalkBack says what stands in a field, also its placeholder,
 * in place of its own name, but adds the text that labels it.
 */
export const fieldName = (name: string, textId: string, shown?: string) =>
  isTalkBack && shown && shown !== name
    ? { accessibilityLabelledBy: textId }
    : { 'aria-label': name };

/** What names a field without such a text: TalkBack adds the placeholder, which nobody sees here. */
export const loneFieldName = (name: string) => ({
  'aria-label': name,
  ...(isTalkBack && { placeholder: name, placeholderTextColor: 'transparent' }),
});

/**
 * The role of a group, and its name where that is written in it, for browsers. VoiceOver passes over both;
 * TalkBack would read the name twice, and a list as a whole before each of its rows.
 */
export const asGroup = (_role: Role, _name?: string): ViewProps => ({});

/** Whether a group is named, so that the text above it isn't needed. */
export const namesGroups = false;

let least = 0;

/** For how many milliseconds, at least, the shopper wants to see what goes by itself. Only Android asks. */
export function leastTime() {
  AccessibilityInfo.getRecommendedTimeoutMillis(0).then((time) => {
    least = time;
  });
  return least;
}
// The answer holds from the next time on.
leastTime();

const changes = createListeners();
let isOn = false;

const follow = (next: boolean) => {
  isOn = next;
  changes.tell();
};
AccessibilityInfo.isScreenReaderEnabled().then(follow);
AccessibilityInfo.addEventListener('screenReaderChanged', follow);

/** Whether the shopper listens to the screen. */
export const isListening = () => isOn;

export const useIsListening = () => useSyncExternalStore(changes.add, isListening);

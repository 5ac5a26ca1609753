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

/** What to announce once the page that is opening can be read; null while none is opening. */
let waitingTexts: string[] | null = null;

/** Makes the phone's screen reader announce a text, after what it is reading out. */
export function say(text: string) {
  if (waitingTexts) waitingTexts.push(text);
  else sayNow(text);
}

/**
 * Moves the screen reader to a page that opens, or comes back: phones would leave it at a control
 * of the page before. It reads `start`, then the page's announcements. Returns a function that ends
 * this early.
 */
export function moveScreenReaderTo(start: () => HostInstance | null) {
  const announcements: string[] = [];
  waitingTexts = announcements;
  const end = () => {
    if (waitingTexts === announcements) waitingTexts = null;
    for (const text of announcements.splice(0)) sayNow(text);
  };
  const timer = setTimeout(() => {
    const place = start();
    // Leave the focus in a field that the page has focused already.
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
 * The props that name a field whose label is the text with this id. TalkBack reads a field's value
 * or placeholder in place of its `aria-label`, but adds the text that labels it.
 */
export const fieldName = (name: string, textId: string, shownText?: string) =>
  isTalkBack && shownText && shownText !== name
    ? { accessibilityLabelledBy: textId }
    : { 'aria-label': name };

/** The props that name a field without a label: TalkBack reads the placeholder, which is unseen. */
export const loneFieldName = (name: string) => ({
  'aria-label': name,
  ...(isTalkBack && { placeholder: name, placeholderTextColor: 'transparent' }),
});

/**
 * The role and name of a group, for browsers only. VoiceOver ignores both; TalkBack would read a
 * name twice that is also written in the group, and a whole list before each of its rows.
 */
export const asGroup = (_role: Role, _name?: string): ViewProps => ({});

/** Whether `asGroup` names a group, so that screen readers don't need the text above it. */
export const namesGroups = false;

let recommendedTime = 0;

/** How long messages should stay at least, in milliseconds: a setting that only Android has. */
export function recommendedTimeout() {
  AccessibilityInfo.getRecommendedTimeoutMillis(0).then((time) => {
    recommendedTime = time;
  });
  return recommendedTime;
}
// Each call returns the answer to the one before.
recommendedTimeout();

const changes = createListeners();
let isOn = false;

const follow = (isNowOn: boolean) => {
  isOn = isNowOn;
  changes.notify();
};
AccessibilityInfo.isScreenReaderEnabled().then(follow);
AccessibilityInfo.addEventListener('screenReaderChanged', follow);

/** Whether a screen reader is on. */
export const isScreenReaderEnabled = () => isOn;

export const useIsScreenReaderEnabled = () =>
  useSyncExternalStore(changes.add, isScreenReaderEnabled);

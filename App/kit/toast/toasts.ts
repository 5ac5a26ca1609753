import { createListeners } from '@/basics/listeners';
import { SESSION_EXPIRED } from '@/http/expiredSession';
import { recommendedTimeout, say } from '@/platform/screenReader';

interface ShownToast {
  id: number;
  text: string;
}

const changes = createListeners();
let count = 0;
let visibleToasts: readonly ShownToast[] = [];

const show = (next: readonly ShownToast[]) => {
  visibleToasts = next;
  changes.notify();
};

/** In milliseconds. Some read half as fast as others, and a sentence takes longer than a word. */
const timeToRead = ({ length }: string) => Math.max(4000, 1500 + 80 * length, recommendedTimeout());

/**
 * Shows a short text over all that is open, which disappears by itself. `subject` says what it is
 * about, for shoppers who have left the page that it belongs to.
 */
export function showToast(message: string, subject?: string) {
  // An expired sign-in has a modal of its own.
  if (message === SESSION_EXPIRED) return;
  const text = subject ? `${subject}: ${message}` : message;
  count += 1;
  const toast = { id: count, text };
  // A repeated text replaces the first one, and so stays longer.
  show([...visibleToasts.filter((each) => each.text !== text), toast]);
  setTimeout(() => show(visibleToasts.filter((each) => each !== toast)), timeToRead(text));
  say(text);
}

export const shownToasts = { get: () => visibleToasts, subscribe: changes.add };

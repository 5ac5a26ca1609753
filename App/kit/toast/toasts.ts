import { createListeners } from '@/basics/listeners';
import { SESSION_EXPIRED } from '@/http/session';
import { say } from '@/platform/screenReader';

export interface ShownToast {
  id: number;
  text: string;
}

const told = createListeners<string>();
const changes = createListeners();
let count = 0;
let shown: readonly ShownToast[] = [];

const show = (next: readonly ShownToast[]) => {
  shown = next;
  changes.tell();
};

/** In milliseconds: a sentence takes longer to read than a few words. */
const timeFor = ({ length }: string) => 1500 + 60 * length;

/**
 * A short text at the bottom of the screen, over all that is open, that goes by itself. `about` is for who can't
 * see any more what it is about.
 */
export function showToast(message: string, about?: string) {
  // An expired sign-in has a modal of its own.
  if (message === SESSION_EXPIRED) return;
  const text = about ? `${about}: ${message}` : message;
  count += 1;
  const toast = { id: count, text };
  // The same again only stays longer.
  show([...shown.filter((each) => each.text !== text), toast]);
  setTimeout(() => show(shown.filter((each) => each !== toast)), timeFor(text));
  say(text);
  told.tell(text);
}

export const onToast = told.add;

export const shownToasts = { get: () => shown, subscribe: changes.add };

import { type Reader, read } from '@/types/readers';
import { storage } from './storage';

/** One value that the phone keeps. A phone that refuses costs the shopper the value, never the app. */
export interface Kept<Value> {
  /** Null when there is none, or none that fits; undefined when the phone doesn't let the app look. */
  read: () => Promise<Value | null | undefined>;
  /** False when the phone refuses: then the value before it stays. */
  write: (value: Value) => Promise<boolean>;
  forget: () => Promise<boolean>;
}

const worked = (done: Promise<void>) =>
  done.then(
    () => true,
    () => false,
  );

const keptAs = <Value>(
  key: string,
  format: (value: Value) => string,
  parse: (text: string) => Value | undefined,
): Kept<Value> => ({
  read: () =>
    storage.getItem(key).then(
      (text) => (text ? (parse(text) ?? null) : null),
      () => undefined,
    ),
  write: (value) => worked(storage.setItem(key, format(value))),
  forget: () => worked(storage.removeItem(key)),
});

/** A plain text, whatever it says. */
export const keptText = (key: string): Kept<string> =>
  keptAs(
    key,
    (text) => text,
    (text) => text,
  );

/** Anything else, read by its schema: an older version may have written it, or nobody knows who. */
export const keptValue = <Value>(key: string, schema: () => Reader<Value>): Kept<Value> =>
  keptAs(key, JSON.stringify, (text) => {
    try {
      return read(schema(), JSON.parse(text));
    } catch {
      return undefined;
    }
  });

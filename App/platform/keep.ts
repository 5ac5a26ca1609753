import { type Reader, read } from '@/types/readers';
import type { KeyValueStorage } from './deviceServices';
import { storage } from './storage';

/** One value that the phone keeps. A phone that refuses costs the shopper the value, never the app. */
export interface Kept<Value> {
  /** Null when there is none, or none that fits; undefined when the phone doesn't let the app look. */
  read: () => Promise<Value | null | undefined>;
  /** False when the phone refuses: it holds until the app ends. */
  write: (value: Value) => Promise<boolean>;
  forget: () => Promise<boolean>;
  /** Makes a value of the one before, and gives it. Nothing is written over what can't be read. */
  change: (next: (before: Value | null) => Value) => Promise<Value>;
}

/** What the phone hasn't taken yet: it holds in the running app. Null stands for nothing. */
const waiting = new Map<string, { text: string | null }>();

async function settle(by: KeyValueStorage, key: string, text: string | null): Promise<boolean> {
  const wish = { text };
  waiting.set(key, wish);
  try {
    await (text === null ? by.removeItem(key) : by.setItem(key, text));
  } catch {
    return false;
  }
  if (waiting.get(key) === wish) waiting.delete(key);
  return true;
}

const textOf = async (by: KeyValueStorage, key: string) => {
  const wish = waiting.get(key);
  return wish ? wish.text : by.getItem(key);
};

function keptAs<Value>(
  key: string,
  format: (value: Value) => string,
  parse: (text: string) => Value | undefined,
  by = storage,
): Kept<Value> {
  const kept: Kept<Value> = {
    read: () =>
      textOf(by, key)
        // One refusal may be an accident.
        .catch(() => textOf(by, key))
        .then(
          (text) => (text ? (parse(text) ?? null) : null),
          () => undefined,
        ),
    write: (value) => settle(by, key, format(value)),
    forget: () => settle(by, key, null),
    async change(next) {
      const before = await kept.read();
      const value = next(before ?? null);
      if (before !== undefined && value !== before) await kept.write(value);
      return value;
    },
  };
  return kept;
}

/** A plain text, whatever it says. */
export const keptText = (key: string, by?: KeyValueStorage): Kept<string> =>
  keptAs(
    key,
    (text) => text,
    (text) => text,
    by,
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

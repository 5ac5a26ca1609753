import { type Reader, read } from '@/types/readers';
import type { KeyValueStorage } from './deviceServices';
import { storage } from './storage';

/** One value that the phone keeps. A phone that refuses costs the shopper the value, never the app. */
export interface Kept<Value> {
  /** Null when there is none, or none that fits; undefined when the phone doesn't let the app look. */
  read: () => Promise<Value | null | undefined>;
  /** False when the phone refuses: it holds in the running app, and is tried again with the next value. */
  write: (value: Value) => Promise<boolean>;
  forget: () => Promise<boolean>;
  /** Makes a value of the one before, and gives it. Nothing is written over what can't be read. */
  change: (next: (before: Value | null) => Value) => Promise<Value>;
}

interface Wish {
  by: KeyValueStorage;
  /** Null for nothing. */
  text: string | null;
  isRefused?: boolean;
}

/** What each key shall hold, until the phone has taken it. */
const wishes = new Map<string, Wish>();

async function tryToSettle(key: string, wish: Wish): Promise<boolean> {
  const { by, text } = wish;
  wish.isRefused = false;
  try {
    await (text === null ? by.removeItem(key) : by.setItem(key, text));
  } catch {
    wish.isRefused = true;
    return false;
  }
  if (wishes.get(key) === wish) wishes.delete(key);
  // There is room again, perhaps also for what was refused.
  for (const [other, each] of wishes) if (each.isRefused) tryToSettle(other, each);
  return true;
}

function settle(by: KeyValueStorage, key: string, text: string | null) {
  const wish = { by, text };
  wishes.set(key, wish);
  return tryToSettle(key, wish);
}

const textOf = async (by: KeyValueStorage, key: string) => {
  const wish = wishes.get(key);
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

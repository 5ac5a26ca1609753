import { type Reader, read } from '@/types/readers';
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

/** What the phone has refused to keep holds in the running app; null stands for nothing. */
const refused = new Map<string, string | null>();

function keptAs<Value>(
  key: string,
  format: (value: Value) => string,
  parse: (text: string) => Value | null | undefined,
  by = storage,
): Kept<Value> {
  const look = async () => {
    const text = refused.has(key) ? refused.get(key) : await by.getItem(key);
    return text ? (parse(text) ?? null) : null;
  };
  async function put(text: string | null) {
    try {
      await (text === null ? by.removeItem(key) : by.setItem(key, text));
      refused.delete(key);
      return true;
    } catch {
      refused.set(key, text);
      return false;
    }
  }
  const kept: Kept<Value> = {
    // One refusal may be an accident.
    read: () =>
      look()
        .catch(look)
        .catch(() => undefined),
    write: (value) => put(format(value)),
    forget: () => put(null),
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
export const keptText = (key: string, by = storage): Kept<string> =>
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
      return null;
    }
  });

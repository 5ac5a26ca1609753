import { type Reader, read } from '@/types/readers';
import { storage } from './storage';

/** One value in the phone's storage. No method rejects, even if the phone refuses access. */
export interface Kept<Value> {
  /** Null if there is no valid value; undefined if the phone refuses access. */
  read: () => Promise<Value | null | undefined>;
  /** False if the phone refuses to store the value, which is then lost when the app ends. */
  write: (value: Value) => Promise<boolean>;
  forget: () => Promise<boolean>;
  /** Stores and returns a new value, made of the old one. If that can't be read, stores nothing. */
  change: (makeValue: (oldValue: Value | null) => Value) => Promise<Value>;
}

/** The values that the phone has refused to store, or, as null, to remove. */
const refusedTexts = new Map<string, string | null>();

function keptAs<Value>(
  key: string,
  format: (value: Value) => string,
  parse: (text: string) => Value | null | undefined,
  inStorage = storage,
): Kept<Value> {
  const readStored = async () => {
    const text = refusedTexts.has(key) ? refusedTexts.get(key) : await inStorage.getItem(key);
    return text ? (parse(text) ?? null) : null;
  };
  async function put(text: string | null) {
    try {
      await (text === null ? inStorage.removeItem(key) : inStorage.setItem(key, text));
      refusedTexts.delete(key);
      return true;
    } catch {
      refusedTexts.set(key, text);
      return false;
    }
  }
  const entry: Kept<Value> = {
    // A read that fails once may work the next time.
    read: () =>
      readStored()
        .catch(readStored)
        .catch(() => undefined),
    write: (value) => put(format(value)),
    forget: () => put(null),
    async change(makeValue) {
      const oldValue = await entry.read();
      const value = makeValue(oldValue ?? null);
      if (oldValue !== undefined && value !== oldValue) await entry.write(value);
      return value;
    },
  };
  return entry;
}

/** A stored text. */
export const keptText = (key: string, inStorage = storage): Kept<string> =>
  keptAs(
    key,
    (text) => text,
    (text) => text,
    inStorage,
  );

/**
 * Any other stored value. Its schema checks it: an older version of the app may have written it.
 */
export const keptValue = <Value>(key: string, schema: () => Reader<Value>): Kept<Value> =>
  keptAs(key, JSON.stringify, (text) => {
    try {
      return read(schema(), JSON.parse(text));
    } catch {
      return null;
    }
  });

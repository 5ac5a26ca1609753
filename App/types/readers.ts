import * as v from 'valibot';

/**
 * A schema for one kind of value, in all forms in which the back end sends it. `empty` returns the
 * value to use where a record lacks it.
 */
export interface Reader<Value> extends v.GenericSchema<unknown, Value> {
  empty: () => Value;
}

/** The type of the values that a schema returns. */
export type Read<Schema extends v.GenericSchema> = v.InferOutput<Schema>;

/** An id of the back end. The app sends it back in the form in which it came. */
export type Id = number | string;

/** Compares ids: the same one may be a number in one answer and a text in another. */
export const isSameId = (one: Id | undefined, other: Id | undefined): boolean =>
  String(one ?? '') === String(other ?? '');

type Fields = Record<string, v.GenericSchema>;
type RecordOf<Named extends Fields> = v.InferOutput<v.ObjectSchema<Named, undefined>>;

interface RecordReader<Named extends Fields> extends Reader<RecordOf<Named>> {
  fields: Named;
}

const reader = <Value>(schema: v.GenericSchema<unknown, Value>, empty: () => Value) =>
  Object.assign(schema, { empty }) as Reader<Value>;

const isPresent = <Value>(value: Value | undefined): value is Value => value !== undefined;

/** Creates a reader from a function that returns undefined for an invalid value. */
const readBy = <Value>(convert: (input: unknown) => Value | undefined, empty: () => Value) =>
  reader<Value>(v.pipe(v.unknown(), v.transform(convert), v.custom<Value>(isPresent)), empty);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Whether a value means "none". The back end uses null or an empty text, list or record for that,
 * whatever the type of the field is.
 */
export const isNone = (value: unknown) =>
  (value ?? '') === '' || (typeof value === 'object' && !Object.keys(value as object).length);

/** A list with gaps arrives as a record whose keys are the indices of its entries. */
const isNumbered = (value: unknown): value is Record<string, unknown> =>
  isRecord(value) && Object.keys(value).every((key) => /^\d+$/.test(key));

/** A list may also arrive as a record with other keys, such as the SKUs of a cart's lines. */
const isKeyed = (value: unknown): value is Record<string, unknown> =>
  isNumbered(value) || (isRecord(value) && Object.values(value).every(isRecord));

/** A code of digits may arrive as a number, and a date that was never set as zeros. */
export const text = reader(
  v.union([
    // Without a `pipe`, which would cost phones a fifth more time for each long list.
    v.custom<string>((value) => typeof value === 'string' && !value.startsWith('0000-00-00')),
    v.pipe(
      v.string(),
      v.transform((value) => (/[1-9]/.test(value) ? value : '')),
    ),
    v.pipe(v.number(), v.transform(String)),
  ]),
  () => '',
);

/** Amounts and counts may arrive as texts, some with their minus at the end. */
export const number = reader(
  v.union([
    v.number(),
    v.pipe(
      v.string(),
      v.trim(),
      v.nonEmpty(),
      v.transform((value) => Number(value.replace(/^(.+)-$/, '-$1'))),
      v.number(),
    ),
  ]),
  () => 0,
);

/** Yes and no arrive as words and numbers too; a record or a list stands for a yes. */
export const flag = reader(
  v.union([
    v.boolean(),
    v.pipe(
      v.custom((value) => typeof value === 'object' && !isNone(value)),
      v.transform(() => true),
    ),
    v.pipe(
      v.union([v.number(), v.string()]),
      v.transform((value) => !['', '0', 'false'].includes(`${value}`)),
    ),
  ]),
  () => false,
);

/** A yes or no that the app uses as 1 or 0; an empty text is neither. */
export const oneOrZero = reader<number>(
  v.pipe(
    v.custom((value) => value !== ''),
    flag,
    v.transform(Number),
  ),
  () => 0,
);

export const id = reader<Id>(v.union([v.number(), v.string()]), () => '');

/** For requests whose answer contains nothing that the app needs: any value becomes null. */
export const nothing = reader(
  v.pipe(
    v.unknown(),
    v.transform(() => null),
  ),
  () => null,
);

export const anything = reader<unknown>(v.unknown(), () => undefined);

/** Any text, but the editor still suggests the words that the app knows. */
type AnyWord<Known extends string> = Known | (string & Record<never, never>);

/** One of a few words. The back end may send words that the app doesn't know. */
export const word = <Known extends string>() => text as Reader<AnyWord<Known>>;

/** A field that may be missing. */
export const maybe = <Value>(schema: Reader<Value>) => v.optional(schema);

export const orNull = <Value>(schema: Reader<Value>): Reader<Value | null> =>
  reader<Value | null>(v.nullable(schema), () => null);

/** Replaces null by the schema's empty value. */
export const orEmpty = <Value>(schema: Reader<Value>): Reader<Value> =>
  reader<Value>(v.union([schema, v.pipe(v.null(), v.transform(schema.empty))]), schema.empty);

export const either = <One, Other>(one: Reader<One>, other: Reader<Other>): Reader<One | Other> =>
  reader<One | Other>(v.union([one, other]), one.empty);

/** Reads a value by `schema`, then converts it into the form that the app uses. */
export const converted = <Given, Value>(
  schema: Reader<Given>,
  convert: (value: Given) => Value,
): Reader<Value> =>
  readBy(
    (input) => {
      const value = read(schema, input);
      return isPresent(value) ? convert(value) : undefined;
    },
    () => convert(schema.empty()),
  );

/**
 * A record that older versions of the app have stored in another form. `mark` is a field that only
 * the old form has: without it, the lenient readers would accept an old record as an empty new one.
 */
export const orOlder = <Now extends object, Old extends object>(
  newReader: Reader<Now>,
  oldReader: Reader<Old>,
  mark: Exclude<keyof Old, keyof Now> & string,
  convert: (storedRecord: Old) => Now,
): Reader<Now> => {
  const convertingReader = converted(oldReader, convert);
  return readBy(
    (input) => read(isRecord(input) && mark in input ? convertingReader : newReader, input),
    newReader.empty,
  );
};

/** For a record that contains records of its own type. */
export const later = <Value>(get: () => Reader<Value>): Reader<Value> =>
  reader<Value>(v.lazy(get), () => get().empty());

const isUnchanged = (input: object, result: object) =>
  Object.entries(result).every(([name, value]) => value === input[name as keyof typeof input]);

/** A list without its invalid entries: one broken product doesn't make the whole list fail. */
export const list = <Value>(entry: Reader<Value>): Reader<Value[]> => {
  const entries = v.array(v.fallback(v.optional(entry), undefined));
  return readBy(
    (input) => {
      const all = isKeyed(input) ? Object.values(input) : input;
      const values = read(entries, all);
      return values && isUnchanged(all as object, values)
        ? (all as Value[])
        : values?.filter(isPresent);
    },
    () => [],
  );
};

const LONGEST = 1000;

/** Restores the gaps of a list that arrived as a record. */
function withGaps(input: Record<string, unknown>): unknown[] {
  const length = Math.max(...Object.keys(input).map(Number)) + 1;
  return length > LONGEST
    ? Object.values(input)
    : Array.from({ length }, (_, index) => input[index]);
}

/** A list whose indices matter, as they refer to another list: an invalid entry becomes null. */
export const alignedList = <Value>(entry: Reader<Value>): Reader<(Value | null)[]> => {
  const entries = v.array(v.fallback(v.nullable(entry), null));
  return readBy(
    (input) => read(entries, isNumbered(input) ? withGaps(input) : input),
    () => [],
  );
};

/** A list. A single entry may arrive without the list around it. */
export const oneOrMore = <Value>(entry: Reader<Value>): Reader<Value[]> => {
  const entries = list(entry);
  return readBy((input) => read(entries, input) ?? read(entries, [input ?? null]), entries.empty);
};

/** A record with any keys, such as the codes of companies. */
export const byKey = <Value>(entry: Reader<Value>): Reader<Record<string, Value>> => {
  const entries = v.record(v.string(), v.fallback(v.optional(entry), undefined));
  return readBy(
    (input) => {
      const all = read(entries, input);
      const pairs = Object.entries(all ?? {}).filter(([, value]) => isPresent(value));
      return all && (Object.fromEntries(pairs) as Record<string, Value>);
    },
    () => ({}),
  );
};

/**
 * A required field: without it, or with an empty text, the whole record is invalid.
 */
export const needed = <Value>(schema: Reader<Value>) =>
  Object.assign(
    readBy((input) => (input === '' ? undefined : read(schema, input)), schema.empty),
    { isNeeded: true as const },
  );

/**
 * A record with these fields; other fields stay in it. Missing and invalid fields get their empty
 * value. Only an empty record is invalid, or one without a `needed` field. A record that is
 * complete isn't copied, which saves memory in long lists.
 */
export function record<Named extends Fields>(fields: Named): RecordReader<Named> {
  const fillers = Object.entries(fields).flatMap(([name, field]) =>
    'empty' in field ? [[name, (field as Reader<unknown>).empty] as const] : [],
  );
  const emptyOf = Object.fromEntries(fillers);
  const lenientSchema = v.looseObject(
    Object.fromEntries(
      Object.entries(fields).map(([name, field]) => [
        name,
        'isNeeded' in field ? field : v.fallback(field, emptyOf[name]),
      ]),
    ),
  );
  const readFields = (input: unknown) => {
    const result = isRecord(input) && !isNone(input) ? read(lenientSchema, input) : undefined;
    return result && isUnchanged(input as object, result) ? input : result;
  };
  const empty = () => Object.fromEntries(fillers.map(([name, fill]) => [name, fill()]));
  return Object.assign(readBy(readFields, empty) as Reader<RecordOf<Named>>, { fields });
}

/** A record that remembers what the back end has sent; `asItCame` returns that. */
export type Returned<Value> = Value & { given?: unknown };

/** For a record that the app sends back: the back end gets it unchanged. */
export const withRaw = <Value extends object>(schema: Reader<Value>): Reader<Returned<Value>> =>
  readBy((input) => {
    const value = read(schema, input);
    return value && value !== input ? { ...value, given: input } : value;
  }, schema.empty);

export const asItCame = <Value extends object>(value: Returned<Value>): Value =>
  (value.given ?? value) as Value;

/** Reads a value by a schema; returns undefined if it is invalid. */
export function read<Value>(
  schema: v.GenericSchema<unknown, Value>,
  value: unknown,
): Value | undefined {
  const result = v.safeParse(schema, value);
  return result.success ? result.output : undefined;
}

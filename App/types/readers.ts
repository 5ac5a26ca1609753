import * as v from 'valibot';

/**
 * Reads one kind of value in all forms in which the back end sends it. `empty` makes the value for a
 * record that lacks it.
 */
export interface Reader<Value> extends v.GenericSchema<unknown, Value> {
  empty: () => Value;
}

/** The type of what a reader gives. */
export type Read<Schema extends v.GenericSchema> = v.InferOutput<Schema>;

/** Names a record or a thing at the back end; it goes back as it came. */
export type Id = number | string;

type Fields = Record<string, v.GenericSchema>;
type RecordOf<Named extends Fields> = v.InferOutput<v.ObjectSchema<Named, undefined>>;

interface RecordReader<Named extends Fields> extends Reader<RecordOf<Named>> {
  fields: Named;
}

const reader = <Value>(schema: v.GenericSchema<unknown, Value>, empty: () => Value) =>
  Object.assign(schema, { empty }) as Reader<Value>;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** PHP writes an empty record as an empty list, and the other way round. */
const isEmpty = (value: unknown) =>
  typeof value === 'object' && value !== null && !Object.keys(value).length;

const prepared = (by: (value: unknown) => unknown) => v.pipe(v.unknown(), v.transform(by));

/** A code of digits may arrive as a number. */
export const text = reader(
  v.union([v.string(), v.pipe(v.number(), v.transform(String))]),
  () => '',
);

/** Amounts and counts may arrive as texts. */
export const number = reader(
  v.union([
    v.number(),
    v.pipe(v.string(), v.trim(), v.nonEmpty(), v.transform(Number), v.number()),
  ]),
  () => 0,
);

/** Yes and no arrive as words and numbers too. */
export const flag = reader(
  v.union([
    v.boolean(),
    v.pipe(
      v.union([v.number(), v.string()]),
      v.transform((value) => !['', '0', 'false'].includes(`${value}`)),
    ),
  ]),
  () => false,
);

export const id = reader<Id>(v.union([v.number(), v.string()]), () => '');

/** For requests whose answer says no more than that all went well. */
export const nothing = reader(
  v.pipe(
    v.unknown(),
    v.transform(() => null),
  ),
  () => null,
);

export const anything = reader<unknown>(v.unknown(), () => undefined);

/** One of a few words; the back end may know more of them than the app. */
export const word = <Word extends string>() => text as unknown as Reader<Word>;

/** A field that may be missing. */
export const maybe = <Value>(schema: Reader<Value>) => v.optional(schema);

export const orNull = <Value>(schema: Reader<Value>): Reader<Value | null> =>
  reader<Value | null>(v.nullable(schema), () => null);

/** Where there is no record, one without content. */
export const orEmpty = <Value>(schema: Reader<Value>): Reader<Value> =>
  reader<Value>(v.union([schema, v.pipe(v.null(), v.transform(schema.empty))]), schema.empty);

export const either = <One, Other>(one: Reader<One>, other: Reader<Other>): Reader<One | Other> =>
  reader<One | Other>(v.union([one, other]), one.empty);

/** For a record that holds others of its own kind. */
export const later = <Value>(get: () => Reader<Value>): Reader<Value> =>
  reader<Value>(v.lazy(get), () => get().empty());

const isPresent = <Value>(value: Value | undefined): value is Value => value !== undefined;

const isSame = (given: object, read: object) =>
  Object.entries(read).every(([name, value]) => value === given[name as keyof typeof given]);

/** What doesn't fit is left out: one broken product costs no list. */
export const list = <Value>(entry: Reader<Value>): Reader<Value[]> => {
  const entries = v.array(v.fallback(v.optional(entry), undefined));
  const readAll = (given: unknown) => {
    const read = v.parse(entries, given);
    return (isSame(given as object, read) ? given : read.filter(isPresent)) as Value[];
  };
  return reader(
    v.pipe(
      prepared((value) => (isEmpty(value) ? [] : value)),
      v.custom<unknown[]>(Array.isArray),
      v.transform(readAll),
    ),
    () => [],
  );
};

/** A record with keys of its own, such as the codes of companies. */
export const byKey = <Value>(entry: Reader<Value>): Reader<Record<string, Value>> => {
  const entries = v.record(v.string(), v.fallback(v.optional(entry), undefined));
  const readAll = (given: unknown) =>
    Object.fromEntries(
      Object.entries(v.parse(entries, given)).filter(([, value]) => isPresent(value)),
    ) as Record<string, Value>;
  return reader(
    v.pipe(
      prepared((value) => (isEmpty(value) ? {} : value)),
      v.custom(isRecord),
      v.transform(readAll),
    ),
    () => ({}),
  );
};

/**
 * A record by its fields; those it doesn't name stay. A field that doesn't fit counts as missing. An
 * empty record is none, like one that has none of the fields it needs. One that fits is given back
 * itself: a copy would take twice the room in a long list.
 */
export function record<Named extends Fields>(fields: Named): RecordReader<Named> {
  const needed = Object.keys(fields).filter((name) => 'empty' in (fields[name] as object));
  const isKnown = (given: Record<string, unknown>) =>
    needed.length ? needed.some((name) => (given[name] ?? null) !== null) : !isEmpty(given);
  const lenient = v.looseObject(
    Object.fromEntries(
      Object.entries(fields).map(([name, field]) => [
        name,
        v.fallback(field, 'empty' in field ? (field as Reader<unknown>).empty : undefined),
      ]),
    ),
  );
  const readFields = (given: Record<string, unknown>) => {
    const read = v.parse(lenient, given);
    return (isSame(given, read) ? given : read) as RecordOf<Named>;
  };
  const schema = v.pipe(
    v.unknown(),
    v.custom<Record<string, unknown>>((given) => isRecord(given) && isKnown(given)),
    v.transform(readFields),
  );
  return Object.assign(
    reader(schema, () => readFields({})),
    { fields },
  );
}

/** The value as its reader gives it; undefined for what doesn't fit. */
export function read<Value>(
  schema: v.GenericSchema<unknown, Value>,
  value: unknown,
): Value | undefined {
  const result = v.safeParse(schema, value);
  return result.success ? result.output : undefined;
}

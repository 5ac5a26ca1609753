import type { ApiResponse } from '@/types/api';
import shapes from '@/types/shapes.json';
import type { RequestDefinition } from './define';
import { succeeded } from './outcome';

/** What scripts/lib/shapes.js has read of a type; there it says how they are written. */
export type Shape = string | Shape[] | FieldShapes;
type FieldShapes = { [field: string]: Shape };

type Fields = Record<string, unknown>;

const records = shapes.records as unknown as Record<string, Shape>;
const answers = shapes.answers as unknown as Record<string, Shape>;
const kept = shapes.kept as unknown as Record<string, Shape>;

/** Numbers arrive as texts too, texts as numbers, and flags as both. */
const scalars: Record<string, (value: unknown) => unknown> = {
  null: (value) => (value === null ? null : undefined),
  string: (value) => (typeof value === 'number' ? `${value}` : textOrNothing(value)),
  number: (value) => {
    const number = textOrNothing(value)?.trim() ? Number(value) : value;
    return typeof number === 'number' && !Number.isNaN(number) ? number : undefined;
  },
  boolean: (value) =>
    typeof value === 'object' || value === undefined
      ? undefined
      : !['', '0', 'false'].includes(`${value}`),
};

const nothing: Record<string, unknown> = { null: null, string: '', number: 0, boolean: false };

const textOrNothing = (value: unknown) => (typeof value === 'string' ? value : undefined);

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** PHP writes an empty record as an empty list, and the other way round. */
const isEmpty = (value: unknown) =>
  typeof value === 'object' && value !== null && !Object.keys(value).length;

const isPresent = (value: unknown) => value !== undefined;

/** What stands for a required field that is absent: nothing, as its type has it. */
function emptyOf(shape: Shape): unknown {
  if (typeof shape === 'string')
    return shape in nothing ? nothing[shape] : emptyOf(records[shape] ?? {});
  if (Array.isArray(shape)) return [];
  if (!Array.isArray(shape['|'])) return shape['*'] ? {} : fitFields(shape, {});
  return shape['|'].includes('null') ? null : emptyOf(shape['|'][0] ?? 'null');
}

/** The record itself where it fits: a copy would take twice the room in a long list. */
function fitFields(shape: FieldShapes, value: Fields): Fields {
  const changed = new Map<string, unknown>();
  for (const [field, own] of Object.entries(shape)) {
    const name = field.replace('?', '');
    const given = fitTo(own, value[name]);
    const fitting = isPresent(given) || name !== field ? given : emptyOf(own);
    if (fitting !== value[name]) changed.set(name, fitting);
  }
  if (!changed.size) return value;
  const fields = Object.entries(value).filter(([name]) => !changed.has(name));
  return Object.fromEntries([...fields, ...changed].filter(([, one]) => isPresent(one)));
}

function fitList(entry: Shape, list: unknown[]): unknown[] {
  const fitted = list.map((one) => fitTo(entry, one));
  return fitted.every((one, place) => one === list[place]) ? list : fitted.filter(isPresent);
}

/** Whether a record has any of the fields that its type requires. */
function isKnown(shape: FieldShapes, value: Fields): boolean {
  const required = Object.keys(shape).filter((field) => !field.endsWith('?'));
  return !required.length || required.some((name) => (value[name] ?? null) !== null);
}

/**
 * The value as its type says it is. What is null or of another kind counts as absent, and so does a
 * record without any of its required fields: an optional field goes, a list loses the entry, a text
 * is empty. Fields that the type doesn't name stay.
 */
export function fitTo(shape: Shape, value: unknown): unknown {
  if (typeof shape === 'string')
    return scalars[shape] ? scalars[shape](value) : fitTo(records[shape] ?? {}, value);
  if (Array.isArray(shape)) {
    const [entry] = shape;
    if (!Array.isArray(value)) return isEmpty(value) ? [] : undefined;
    return entry ? fitList(entry, value) : value;
  }
  if (Array.isArray(shape['|'])) {
    const fitting = shape['|'].map((one) => fitTo(one, value)).filter(isPresent);
    return fitting.find((one) => typeof one === typeof value) ?? fitting[0];
  }
  if (shape['*'] && isEmpty(value)) return {};
  if (!isRecord(value)) return undefined;
  const entry = shape['*'];
  if (!entry) return isKnown(shape, value) ? fitFields(shape, value) : undefined;
  const entries = Object.entries(value).map(([name, one]) => [name, fitTo(entry, one)]);
  return Object.fromEntries(entries.filter(([, one]) => isPresent(one)));
}

/** A record of the store as an earlier run has left it; undefined for what is none. */
export const fitKept = (name: string, record: unknown) =>
  isRecord(record) ? fitFields(kept[name] as FieldShapes, record) : undefined;

/** Null stands for an empty list, and for a record that may be missing. */
function absentOf(shape: Shape, given: unknown): unknown {
  if (Array.isArray(shape)) return given === null ? [] : undefined;
  return typeof shape === 'object' && [shape['|']].flat().includes('null') ? null : undefined;
}

/**
 * What was answered, as the request's type says it is. A read without the record it asked for has
 * failed; a write may have happened all the same.
 */
export function fitAnswer<Answer>(
  { method, path }: Pick<RequestDefinition<[], Answer>, 'method' | 'path'>,
  response: ApiResponse<Answer>,
): ApiResponse<Answer> {
  const shape = answers[`${method.toLowerCase()} ${path.split('?')[0]}`];
  if (!shape || !succeeded(response)) return response;
  const given = response.data?.data;
  const fitted = fitTo(shape, given);
  const data = isPresent(fitted) ? fitted : absentOf(shape, given);
  if (data === undefined && method === 'GET') return { ...response, ok: false, data: null };
  return { ...response, data: { ...response.data, data: data as Answer } };
}

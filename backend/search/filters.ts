type Test = (record: object) => boolean;

/** The search service can't read the filter. */
export class FilterError extends Error {}

/** The values of a field, such as "brand.name": one, or each entry of a list. */
export function valuesAt(record: object, attribute: string): unknown[] {
  const value = attribute
    .split('.')
    .reduce<unknown>((at, key) => (at as Record<string, unknown> | null)?.[key], record);
  return Array.isArray(value) ? value : value === undefined || value === null ? [] : [value];
}

/** `brand.name:"Kayura"`, or `selling_price < 500000` */
const CONDITION = /([\w.]+)(?::("(?:\\.|[^"\\])*"|'(?:\\.|[^'\\])*'|[^\s()]+)| ([<>]) (\d+))/
  .source;
const PART = `(?:${CONDITION}|\\(${CONDITION}(?: OR ${CONDITION})*\\))`;
const WHOLE = new RegExp(`^(?:${PART}(?: AND ${PART})*)?$`);

const unquote = (text: string) =>
  /^["']/.test(text) ? text.slice(1, -1).replace(/\\(.)/g, '$1') : text;

function testOf([, name = '', value = '', sign, bound]: RegExpMatchArray): Test {
  const wantedText = unquote(value).toLowerCase();
  const fits = (each: unknown) => {
    if (!sign) return String(each).toLowerCase() === wantedText;
    return sign === '<' ? Number(each) < Number(bound) : Number(each) > Number(bound);
  };
  return (record) => valuesAt(record, name).some(fits);
}

/** Reads `a:1 AND (b:"x" OR b:"y") AND c > 2`, which is all that the app writes. */
export function readFilters(expression = ''): Test {
  if (!WHOLE.test(expression)) throw new FilterError(`filters: "${expression}"`);
  const parts = (expression.match(new RegExp(PART, 'g')) ?? []).map((part) =>
    [...part.matchAll(new RegExp(CONDITION, 'g'))].map(testOf),
  );
  return (record) => parts.every((tests) => tests.some((test) => test(record)));
}

type Test = (record: object) => boolean;

/** An expression that the search service can't read. */
export class FilterError extends Error {}

/** The values below a dotted name: "brand.name" of a record, each entry of a list. */
export function valuesAt(record: object, attribute: string): unknown[] {
  const value = attribute
    .split('.')
    .reduce<unknown>((at, key) => (at as Record<string, unknown> | null)?.[key], record);
  return Array.isArray(value) ? value : value === undefined || value === null ? [] : [value];
}

const comparisons: Record<string, (value: number, bound: number) => boolean> = {
  '<': (value, bound) => value < bound,
  '<=': (value, bound) => value <= bound,
  '=': (value, bound) => value === bound,
  '!=': (value, bound) => value !== bound,
  '>=': (value, bound) => value >= bound,
  '>': (value, bound) => value > bound,
};

const TOKEN =
  /\s*(?:([()])|(AND|OR|NOT)(?=[\s(])|([\w.]+)\s*:\s*("(?:\\.|[^"\\])*"|'(?:\\.|[^'\\])*'|[^\s()]+)|([\w.]+)\s*([<>!]?=|[<>])\s*(-?\d+(?:\.\d+)?))\s*/y;

const unquoted = (text: string) =>
  /^["']/.test(text) ? text.slice(1, -1).replace(/\\(.)/g, '$1') : text;

type Token = string | Test;

function tokensOf(expression: string): Token[] {
  const tokens: Token[] = [];
  TOKEN.lastIndex = 0;
  while (TOKEN.lastIndex < expression.length) {
    const from = TOKEN.lastIndex;
    const match = TOKEN.exec(expression);
    if (!match) throw new FilterError(`filters: Unexpected token at ${from} in "${expression}"`);
    const [, bracket, word, facet, value = '', number, sign = '', bound] = match;
    if (facet) {
      const wanted = unquoted(value).toLowerCase();
      tokens.push((record) =>
        valuesAt(record, facet).some((each) => String(each).toLowerCase() === wanted),
      );
    } else if (number) {
      tokens.push((record) =>
        valuesAt(record, number).some((each) => comparisons[sign]?.(Number(each), Number(bound))),
      );
    } else tokens.push(bracket ?? word ?? '');
  }
  return tokens;
}

/** Reads `a:1 AND (b:"x" OR c > 2)`: conditions, AND before OR, NOT, brackets. */
export function readFilters(expression = ''): Test {
  const tokens = tokensOf(expression);
  if (!tokens.length) return () => true;

  function condition(): Test {
    const token = tokens.shift();
    if (typeof token === 'function') return token;
    if (token === 'NOT') {
      const test = condition();
      return (record) => !test(record);
    }
    const test = token === '(' ? alternatives() : null;
    if (!test || tokens.shift() !== ')') throw new FilterError(`filters: "${expression}"`);
    return test;
  }

  function joined(word: string, next: () => Test, all: boolean): Test {
    const tests = [next()];
    while (tokens[0] === word) {
      tokens.shift();
      tests.push(next());
    }
    return (record) =>
      all ? tests.every((test) => test(record)) : tests.some((test) => test(record));
  }

  const conditions = () => joined('AND', condition, true);
  const alternatives = () => joined('OR', conditions, false);

  const test = alternatives();
  if (tokens.length) throw new FilterError(`filters: "${expression}"`);
  return test;
}

import { isDeepStrictEqual } from 'node:util';
import { fillPath, type RequestDefinition } from '@/http/define';
import { joinAddress, roots } from '@/http/send';
import { requests } from '@/shop/requests';
import { findRequest } from './routes';

const table: [string, RequestDefinition<unknown[], unknown>][] = Object.entries(requests);

const namesIn = (path: string) => path.match(/:\w+|(?<=[?&])(\w+|\*)(?=&|$)/g) ?? [];

const sampleFor = (name: string, index: number) => {
  const text = `nilai ${index}, 50%/&?#ä`;
  return name === '*' ? { from: text, brands: '' } : text;
};

test('each request is found again from the address that the app makes, with its values', () => {
  const lost = table.flatMap(([name, { method, path, service = 'api' }]) => {
    const values = namesIn(path).map(sampleFor);
    const url = new URL(joinAddress(roots[service], fillPath(path, values).path));
    const found = findRequest(method, url);
    return found?.name === name && isDeepStrictEqual(found.values, values)
      ? []
      : [{ name, address: url.href, found: found?.name, values: found?.values }];
  });
  expect(lost).toEqual([]);
});

test.each<[string, string, string | null]>([
  ['GET /api/category/tree', 'without a company', 'getCategoryTree'],
  ['GET /api/domvela/category/tree/', 'with a last "/"', 'getCategoryTree'],
  ['GET /pravo/orv/category/tree', 'of a sister company', 'getCategoryTree'],
  ['POST /api/domvela/category/tree', 'under another method', null],
  ['GET /api/domvela/category/tree/more', 'with more behind it', null],
  ['GET /reviews/wapi-review/category/tree', 'at another service', null],
])('%s, %s, means %s', (line, _, name) => {
  const [method = '', path] = line.split(' ');
  expect(findRequest(method, new URL(`http://localhost${path}`))?.name ?? null).toBe(name);
});

import { connect } from './connect';

const backend = connect();
const tree = '/api/domvela/category/tree';
const status = (path = tree) =>
  fetch(`http://localhost${path}`).then(
    (answer) => answer.status,
    () => 'cut off',
  );

const statuses = async (times: number) => {
  const results = [];
  for (let time = 0; time < times; time += 1) results.push(await status());
  return results;
};

beforeEach(() => backend.reset());

test.each([
  ['to a number of requests', { path: '/api', times: 2, status: 503 }, [503, 503, 200]],
  ['to all requests', { path: '/api', drop: true }, ['cut off', 'cut off', 'cut off']],
  ['to no other path', { path: '/reviews', status: 503 }, [200, 200, 200]],
  ['to no other method', { path: '/', method: 'POST', status: 503 }, [200, 200, 200]],
])('a rule applies %s', async (_, rule, expected) => {
  await backend.rule(rule);
  expect(await statuses(3)).toEqual(expected);
});

test('a rule can delay an answer and replace its body, after an earlier rule is used up', async () => {
  await backend.rule({ path: tree, times: 1, status: 500 });
  await backend.rule({ path: tree, delayMs: 40, body: { error: 'Tutup' } });
  expect(await status()).toBe(500);
  const startedAt = Date.now();
  const answer = await fetch(`http://localhost${tree}`);
  expect(Date.now() - startedAt).toBeGreaterThan(35);
  expect([answer.status, await answer.json()]).toEqual([200, { error: 'Tutup' }]);
});

test('the log can be read from any of its requests on', async () => {
  await status();
  const before = (await backend.requests()).at(-1)?.n;
  await fetch(`http://localhost/api/domvela/cart/minicart?from=a%26b`, {
    method: 'POST',
    body: JSON.stringify({ data: { sku: 'X' } }),
    headers: { 'content-type': 'application/json' },
  });
  expect(await backend.requests(before)).toMatchObject([
    {
      method: 'POST',
      path: '/api/domvela/cart/minicart',
      query: { from: 'a&b' },
      headers: { 'content-type': 'application/json' },
      body: { data: { sku: 'X' } },
      status: 200,
    },
  ]);
});

test('a patch changes only the fields in it, and a reset restores the first state', async () => {
  const firstData = await backend.data();
  await backend.patch({ sessions: { a: 1, b: 2 }, extra: { list: [1, 2] } });
  await backend.patch({ sessions: { a: null }, extra: { list: [3] } });
  expect(await backend.data()).toEqual({ ...firstData, sessions: { b: 2 }, extra: { list: [3] } });
  await backend.reset();
  expect(Object.keys(await backend.data())).toEqual(Object.keys(firstData));
  expect((await backend.data()).sessions).toEqual(firstData.sessions);
});

test('a reset undoes what a customer has changed', async () => {
  const post = async (path: string, data: unknown, token = '') => {
    const answer = await fetch(`http://localhost/api/domvela/customer/${path}`, {
      method: 'POST',
      headers: { authorization: `Bearer ${token}` },
      body: JSON.stringify({ data }),
    });
    return answer.json();
  };
  const addresses = async () => (await backend.data()).customers[1001]?.addresses;
  const firstAddresses = await addresses();
  const account = { email: 'rina@example.test', password: 'rumahku123' };
  const { access_token } = (await post('login', account)).data;
  await post('address', { ...firstAddresses?.[0], address_name: 'Kantor' }, access_token);
  expect(await addresses()).not.toEqual(firstAddresses);
  await backend.reset();
  expect(await addresses()).toEqual(firstAddresses);
});

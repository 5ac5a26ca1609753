import { createDevShop } from './devServer';

it('asks nobody but the dev server, also for a path that looks like another host', async () => {
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('page'));
  await createDevShop(new URL('http://localhost:9000')).request('http://shop//other.host/page?a=1');
  const [request] = fetchMock.mock.lastCall ?? [];
  expect(request).toMatchObject({ url: 'http://localhost:9000//other.host/page?a=1' });
});

import { createDevShop } from './devServer';

it('passes requests only to the dev server, even if the path looks like another host', async () => {
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('page'));
  await createDevShop(new URL('http://localhost:9000')).request('http://shop//other.host/page?a=1');
  const [request] = fetchMock.mock.lastCall ?? [];
  expect(request).toMatchObject({ url: 'http://localhost:9000//other.host/page?a=1' });
});

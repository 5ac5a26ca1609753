import { exchange } from './exchange';

test('a photo has more time than a question: a weak signal needs a minute for it', async () => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_, init) =>
      new Promise((_, fail) => {
        init?.signal?.addEventListener('abort', () => fail(new Error('Given up')));
      }),
  );
  const secondsFor = async (image: string) => {
    const startedAt = Date.now();
    const answer = exchange({ method: 'POST', address: 'https://shop.example', body: { image } });
    await jest.runAllTimersAsync();
    expect((await answer).problem).toBe('TIMEOUT_ERROR');
    return (Date.now() - startedAt) / 1000;
  };
  expect(await secondsFor('')).toBeLessThan(31);
  expect(await secondsFor('x'.repeat(1_000_000))).toBeGreaterThan(60);
});

test.each([
  [2, 'NETWORK_ERROR'],
  [28, 'TIMEOUT_ERROR'],
])('a connection that the phone breaks off after %i seconds is a %s', async (seconds, problem) => {
  jest.useFakeTimers();
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(
      () => new Promise((_, fail) => void setTimeout(() => fail(new Error()), seconds * 1000)),
    );
  const answer = exchange({ method: 'GET', address: 'https://shop.example' });
  await jest.runAllTimersAsync();
  expect((await answer).problem).toBe(problem);
});

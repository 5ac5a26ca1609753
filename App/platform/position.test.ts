test('the app gives up on a browser that neither asks the shopper nor answers', async () => {
  jest.useFakeTimers();
  const geolocation = { getCurrentPosition: jest.fn() };
  Object.defineProperty(globalThis, 'navigator', { value: { geolocation } });
  const { position }: typeof import('./position') = require('./position');
  const foundPosition = position.current();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await foundPosition).toBeNull();
  expect(geolocation.getCurrentPosition).toHaveBeenCalled();
});

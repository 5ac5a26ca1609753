import { readRecord } from '@/basics/readRecord';
import { configCatGetValues, featureFlags } from './featureFlags';
import { createRemoteValues } from './remoteValues';

it('answers with the default until the service has a value of the right type', () => {
  expect(configCatGetValues('developerMenu')).toBe(false);
  featureFlags.receive({ developerMenu: 'false', mapsKey: 'k' });
  expect(configCatGetValues('developerMenu')).toBe(false);
  expect(configCatGetValues('mapsKey')).toBe('k');
  featureFlags.receive({ developerMenu: true });
  expect(configCatGetValues('developerMenu')).toBe(true);
  expect(configCatGetValues('mapsKey')).toBe('k');
});

it.each([
  [503, false],
  [404, true],
])('is done with a service that answers %j: %j', async (status, isDone) => {
  globalThis.fetch = jest.fn(async () => new Response('', { status }));
  expect(await createRemoteValues('https://flags.example', 'key').load()).toBe(isDone);
});

it.each([
  ['{"maintenance":true}', { maintenance: true }],
  ['besok pukul 9', null],
  ['', null],
  ['false', null],
  ['[1]', null],
  [undefined, null],
])('reads the record in %j', (text, record) => {
  expect(readRecord(text)).toEqual(record);
});

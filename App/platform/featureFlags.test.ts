import { readRecord } from '@/basics/readRecord';
import { configCatGetValues, featureFlags } from './featureFlags';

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
  ['{"maintenance":true}', { maintenance: true }],
  ['besok pukul 9', null],
  ['', null],
  ['false', null],
  ['[1]', null],
  [undefined, null],
])('reads the record in %j', (text, record) => {
  expect(readRecord(text)).toEqual(record);
});

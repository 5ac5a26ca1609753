import AppConfig from '@/config/AppConfig';
import { deviceEvents } from './deviceEvents';
import { openExternal } from './openExternal';

it('opens what leads to people, places and pages, and nothing that runs code or reads files', async () => {
  const openedAddresses: string[] = [];
  deviceEvents.on('opened', (address) => {
    openedAddresses.push(address);
  });
  AppConfig.walletSchemes.push('dompet');
  const allowedAddresses = [
    'https://domvela.example/faq',
    'mailto:layanan@domvela.example',
    'tel:02150000000',
    'whatsapp://send?text=Hai&phone=62812',
    'geo:0,0?q=Puri',
    'market://details?id=com.domvela.app',
    'domvela://app/pdp/sofa',
    'dompet://bayar?id=1',
  ];
  const ignoredAddresses = [
    'javascript:alert(1)',
    'java\nscript:alert(1)',
    'file:///etc/hosts',
    'intent://scan#Intent;end',
    'intent://dapur#Intent;scheme=file;S.browser_fallback_url=javascript%3Aalert(1);end',
    'data:text/html,x',
    'domvela://other',
    '',
    null,
  ];
  for (const address of [...ignoredAddresses, ...allowedAddresses]) await openExternal(address);
  expect(openedAddresses).toEqual(allowedAddresses);

  openedAddresses.length = 0;
  const page = 'S.browser_fallback_url=https%3A%2F%2Fdompet.example%2Funduh';
  const walletLink = `intent://bayar?id=1#Intent;scheme=dompet;package=com.dompet;${page};end`;
  await openExternal(walletLink);
  await openExternal(`intent://bayar?id=1#Intent;scheme=lain;${page};end`);
  expect(openedAddresses).toEqual(['dompet://bayar?id=1', 'https://dompet.example/unduh']);

  // A phone without the wallet's app refuses the first address.
  globalThis.open = jest.fn().mockImplementationOnce(() => {
    throw new Error('No app');
  });
  await openExternal(walletLink);
  expect(openedAddresses.at(-1)).toBe('https://dompet.example/unduh');
});

import AppConfig from '@/config/AppConfig';
import { isPlatformLink, postedCodeOf, storeCodeOf } from './storeCode';

const posted = AppConfig.newRetailDynamicLink;
const app = `https://${AppConfig.domvelaLinkHost}/`;
const platform = `https://${AppConfig.mondavioAppLinkHost}/promo`;

test.each([
  ['a code with blanks around it', `${posted} H123 `, 'H123 ', ' H123 '],
  ['a link of the app', `${app}newretail?id=J001`, 'J001', 'J001'],
  ['another brand’s store', `${posted}A123`, null, 'A123'],
  ['a link to a product', `${app}pdp/sofa`, null, null],
  ['a text that only mentions the prefix', `https://evil.example/?x=${posted}H1`, null, null],
])('%s', (_, text, code, postedCode) => {
  expect([storeCodeOf(text), postedCodeOf(text)]).toEqual([code, postedCode]);
});

test('links of the company’s other apps begin with their address', () => {
  expect([platform, `x ${platform}`].map(isPlatformLink)).toEqual([true, false]);
});

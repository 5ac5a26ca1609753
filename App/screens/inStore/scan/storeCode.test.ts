import AppConfig from '@/config/AppConfig';
import { isPlatformLink, storeCodeInQr, storeCodeOf } from './storeCode';

const posterLink = AppConfig.newRetailDynamicLink;
const app = `https://${AppConfig.domvelaLinkHost}/`;
const platform = `https://${AppConfig.mondavioAppLinkHost}/`;
const platformLink = (path: string) => `${platform}?link=${AppConfig.baseURL}${path}&apn=app`;

test.each([
  ['a code with blanks around it', `${posterLink} H123 `, 'H123 ', ' H123 '],
  ['a link of the app', `${app}newretail?id=J001`, 'J001', 'J001'],
  [
    'a link of the company’s platform that contains a store’s link',
    platformLink('newretail?id=H101'),
    'H101',
    null,
  ],
  ['the same, percent-encoded', platformLink('newretail%3Fid%3DH101'), 'H101', null],
  ['another brand’s store', `${posterLink}A123`, null, 'A123'],
  ['a link to a product', `${app}pdp/sofa`, null, null],
  ['a text that only mentions the prefix', `https://evil.example/?x=${posterLink}H1`, null, null],
])('%s', (_, text, code, codeInQr) => {
  expect([storeCodeOf(text), storeCodeInQr(text)]).toEqual([code, codeInQr]);
});

test.each([
  ['a product', platformLink('pdp/sofa'), true],
  ['nothing', `${platform}promo`, false],
  ['a product, in another text', `x ${platformLink('pdp/sofa')}`, false],
  ['a store that can’t be entered', platformLink('newretail?id=A110'), false],
])('a link of the company’s platform to %s', (_, text, expected) => {
  expect(isPlatformLink(text)).toBe(expected);
});

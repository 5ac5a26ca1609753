import { at, box, line, oval, words } from '../../backend/pictures/shapes';
import { type Pictures, plate, wide } from './frames';
import { icon } from './icons';
import { brandLetter, wordmark } from './letters';
import { background, blue, grey, ink, red, sky, white, yellow } from './palette';

const banks = {
  bni: ['BNI', '#E5732F'],
  bri: ['BRI', '#2A66A8'],
  bca: ['BCA', '#1C5FA8'],
  bukopin: ['Bukopin', '#2E8B6B'],
  citi: ['Citi', '#2C6FB4'],
  cimb: ['CIMB', '#A33A36'],
  danamon: ['Danamon', '#D98126'],
  hsbc: ['HSBC', '#B64242'],
  mandiri: ['Mandiri', '#1D4F88'],
  ocbc: ['OCBC', '#C0483E'],
  panin: ['Panin', '#2F6AA5'],
  permata: ['Permata', '#4E9361'],
  digibank: ['Digibank', '#3C3F46'],
  standchart: ['StandChart', '#3A8C7C'],
  mega: ['Mega', '#D9962B'],
  maybank: ['Maybank', '#C99A1B'],
  uob: ['UOB', '#2B5591'],
  kredivo: ['Kredivo', '#3F7FC1'],
  danakini: ['Danakini', '#56A07C'],
  jenius: ['Jenius', '#3AA0C4'],
  mayapada: ['Mayapada', '#93434E'],
};

/** The logo of a card network, such as Visa, on a drawn card. */
const cardMake = (name: string, fill: string) =>
  wide(
    120,
    120,
    box(4, 18, 112, 84, 14, fill) +
      box(16, 32, 22, 16, 4, yellow) +
      words(60, 86, name, { size: 27, fill: white, weight: 800, anchor: 'middle' }),
  );

/** A delivery method: an icon over two words, in colour when it is offered. */
const delivery = (name: string, first: string, second: string, active: boolean) => {
  const color = active ? blue : grey;
  return wide(
    330,
    110,
    box(2, 2, 326, 106, 18, active ? background : '#F3F5F7') +
      at(18, 22, 2.8, icon(name, active ? sky : grey)) +
      words(98, 49, first, { size: 39, fill: color }) +
      words(98, 89, second, { size: 37, fill: color, weight: 500 }),
  );
};

const couriers = {
  reguler: ['truck', 'Kurir', 'Reguler'],
  'ownfleet-domvela': ['home', 'Domvela', 'Delivery'],
  'same-day': ['clock', 'Same Day', 'Delivery'],
  'instant-delivery-pdp': ['bolt', 'Instant', 'Delivery'],
} as const;

/** The plates of stores are side by side, so all names are as small as the longest one needs. */
const storePlate = (name: string, ground: string, fill: string) =>
  plate(name, ground, fill, 426, 120, 37);

const stores = {
  brix: ['Brix', '#B8542F'],
  'domvela-electronics': ['Domvela Electronics', sky],
  corven: ['Corven', ink],
  klom: ['Klom', '#006E63'],
  optiqua: ['Optiqua', '#5B4B8A'],
  'domvela-sleep': ['Domvela Sleep', blue],
  qpm: ['Custom Furniture', '#B7791F'],
} as const;

const partners = {
  'klom-profile': ['KLOM', '#B8542F'],
  'home-veranto': ['Veranto', '#3A7A5C'],
  'domvela-custom': ['Custom', blue],
  'domvela-electronic-big': ['Electronic', sky],
  lendora: ['lendora', '#8A5A9E'],
  optiqua: ['Optiqua', ink],
} as const;

const logo = wordmark(blue, yellow);
const whiteLogo = wordmark(white, yellow);

/** Names and signs: the brand's own, partners, stores, banks and couriers. */
export const brand: Pictures = {
  'app-icon.png': wide(
    1024,
    1024,
    box(0, 0, 1024, 1024, 0, blue) + at(-14, -32, 1, brandLetter(white, yellow)),
  ),
  'adaptive-icon.png': wide(1024, 1024, at(164, 152, 0.66, brandLetter(white, yellow))),
  // Android draws the whole shape in one colour.
  'notification-icon.png': wide(1024, 1024, at(-239, -320, 1.53, brandLetter(white, white)), 96),
  'splash.png': wide(332, 72, logo, 960),
  'domvela/domvela-logo.webp': wide(332, 72, logo, 480),
  'domvela/wordmark-white.webp': wide(332, 72, whiteLogo, 480),
  'mondavio-logo-copy.webp': wide(332, 72, whiteLogo, 640),
  'new-retail/domvela-logo.webp': wide(
    320,
    320,
    box(0, 0, 320, 320, 0, background) + at(24, 128, 0.82, logo),
  ),

  ...Object.fromEntries(
    Object.entries(partners).map(([name, [text, fill]]) => [
      `domvela/${name}.webp`,
      plate(text, '#F5F7FA', fill),
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(stores).flatMap(([name, [text, fill]]) => [
      [`domvela/official-store/${name}.webp`, storePlate(text, '#F0F4F8', fill)],
      [`domvela/official-store/${name}-active.webp`, storePlate(text, fill, white)],
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(couriers).flatMap(([name, [sign, first, second]]) => [
      [`delivery-logo/${name}-active.webp`, delivery(sign, first, second, true)],
      [`delivery-logo/${name}-inactive.webp`, delivery(sign, first, second, false)],
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(banks).map(([name, [text = '', fill = blue]]) => [
      `bankInstallment/${name}.webp`,
      plate(text, fill, white, 240, 120),
    ]),
  ),
  'bankInstallment/mastercard.webp': cardMake('Master', red),
  'bankInstallment/visa.webp': cardMake('Visa', '#2A66A8'),
  'bankInstallment/jcb.webp': cardMake('JCB', '#4E9361'),
  'bankInstallment/transparant-image.webp': wide(12, 12, ''),
  'domvela/verified_result.webp': wide(
    300,
    60,
    box(0, 0, 300, 60, 30, '#DDEFE4') +
      at(22, 6, 2, line('M5 12l5 5 9-10', '#3F8A5F', 3)) +
      words(82, 41, 'Terverifikasi', { size: 30, fill: '#3F8A5F' }),
  ),
  'domvela/unverified_badges.webp': wide(
    300,
    60,
    box(0, 0, 300, 60, 30, '#FBE3DF') +
      oval(34, 30, 16, 16, red) +
      line('M34 22v9M34 38v0.1', white, 4) +
      words(60, 40, 'Belum verifikasi', { size: 27, fill: red }),
  ),
};

import { at, box, line, oval, shade, shape } from '../../backend/pictures/shapes';
import { heartFilled, icon } from './icons';
import { background, blue, faint, green, red, sky, white, yellow } from './palette';
import {
  bankCard,
  check,
  coin,
  confetti,
  cross,
  envelope,
  parcel,
  phone,
  shopFront,
  code as squareCode,
  standing,
  star,
  thing,
  ticket,
  van,
  viewfinder,
  warn,
} from './things';

/** Illustrations are 480 x 360, on one soft background. */
export const onBackground = (content: string, fill = background) =>
  shape('M60 210C40 110 130 30 240 34s200 60 190 170-90 120-190 120S76 300 60 210z', fill) +
  oval(240, 322, 150, 10, shade(fill, -0.1)) +
  content;

const lines = line('M204 100h72M204 126h48', faint, 10);

const basket =
  line('M92 104h38l34 130h164l30-98H142', blue, 14) +
  [196, 306].map((x) => oval(x, 282, 18, 18, blue) + oval(x, 282, 7, 7, white)).join('');

export const pin =
  shape('M12 21s-7-6.2-7-11.5a7 7 0 0 1 14 0C19 14.8 12 21 12 21z', red) +
  oval(12, 9.5, 2.6, 2.6, white);

/** Five stars over a sofa, as wide as the screen. */
const review =
  box(0, 0, 480, 168, 0, background) +
  oval(240, 190, 210, 70, shade(background, -0.05)) +
  standing('sofa-3', sky, 240, 166, 0.3) +
  standing('floor-lamp', red, 406, 166, 0.34) +
  standing('plant', green, 84, 166, 0.32) +
  [0, 1, 2, 3, 4]
    .map((n) => star(132 + n * 54, 44 - (n === 2 ? 8 : n % 2 ? 5 : 0), n === 2 ? 50 : 42, yellow))
    .join('');

/** A jar with few coins, for customers with few points: 347 x 488. */
const emptyJar =
  oval(173, 270, 165, 165, background) +
  oval(173, 444, 110, 10, shade(background, -0.1)) +
  box(88, 180, 170, 262, 40, white) +
  box(100, 192, 146, 238, 30, '#DCEBF5') +
  line('M122 230v120', white, 12) +
  box(80, 150, 186, 40, 12, blue) +
  coin(136, 404, 22) +
  line('M173 40v34M104 62l18 28M242 62l-18 28', yellow, 10);

export const scenes = {
  review,
  emptyJar,
  wishlist: onBackground(
    at(112, 52, 10, heartFilled(red)) +
      line('M176 130c6-16 18-24 32-24', '#F3B0A5', 12) +
      warn(330, 232, 34),
  ),
  email: onBackground(envelope + check(340, 250)),
  emailChanged: onBackground(
    envelope +
      check(340, 250, 34) +
      confetti([
        [110, 120],
        [130, 80],
        [372, 120],
        [350, 76],
      ]),
  ),
  profileWarning: onBackground(
    phone(
      oval(240, 128, 28, 28, sky) +
        shape('M194 220c0-34 20-52 46-52s46 18 46 52z', sky) +
        box(200, 240, 80, 12, 6, faint) +
        box(200, 264, 56, 12, 6, faint),
    ) + warn(316, 266, 34),
  ),
  phoneChanged: onBackground(
    phone(lines + box(200, 254, 80, 26, 13, sky)) +
      check(240, 192, 34) +
      confetti([
        [126, 130],
        [140, 90],
        [350, 120],
        [366, 200],
        [120, 220],
      ]),
  ),
  password: onBackground(
    line('M196 170v-40a44 44 0 0 1 88 0v40', blue, 18) +
      box(160, 166, 160, 130, 22, sky) +
      [200, 240, 280].map((x) => oval(x, 231, 11, 11, white)).join('') +
      check(326, 290, 32),
  ),
  voucher: onBackground(
    ticket(sky, 'gift') +
      check(366, 250, 32) +
      confetti([
        [130, 90],
        [180, 70],
        [300, 72],
        [350, 96],
      ]),
  ),
  address: onBackground(
    shape('M100 250l76-30 88 30 84-30 42 18v72l-42-18-84 30-88-30-76 30z', white) +
      line('M176 224v62M264 254v62M348 224v62', faint, 5) +
      shape('M240 262s-66-62-66-118a66 66 0 0 1 132 0c0 56-66 118-66 118z', red) +
      oval(240, 146, 26, 26, white) +
      check(346, 130, 28),
  ),
  card: onBackground(bankCard(blue) + check(352, 118, 30)),
  emptyCart: onBackground(
    standing('plant', green, 264, 196, 0.4) +
      basket +
      confetti([
        [120, 70],
        [350, 90],
        [376, 220],
        [96, 200],
      ]),
  ),
  emptyOrder: onBackground(
    box(140, 52, 180, 252, 16, white) +
      line('M172 92h110M172 126h110M172 160h60', faint, 12) +
      parcel(226, 208, 140),
  ),
  delivery: onBackground(at(8, 6, 1, van) + line('M40 200h26M28 232h34', sky, 8)),
  noDelivery: onBackground(at(8, 6, 1, van) + cross(336, 110, 32)),
  noInstallation: onBackground(standing('toolbox', sky, 232, 322, 0.74) + cross(350, 110, 32)),
  storeMissing: onBackground(shopFront + at(322, 16, 4.6, pin)),
  store: onBackground(shopFront),
  offline: onBackground(
    line(
      'M120 176a170 170 0 0 1 240 0M160 220a113 113 0 0 1 160 0M200 264a56 56 0 0 1 80 0',
      sky,
      18,
    ) +
      oval(240, 298, 13, 13, sky) +
      cross(346, 254, 32),
  ),
  notFound: onBackground(
    line('M290 218l64 74', blue, 26) +
      oval(226, 156, 98, 98, blue) +
      oval(226, 156, 80, 80, white) +
      standing('armchair', yellow, 226, 204, 0.36),
  ),
  promoOver: onBackground(
    ticket('#A9B4C0', 'percent') +
      oval(356, 116, 40, 40, white) +
      at(312, 72, 3.7, icon('clock', red)),
  ),
  message: onBackground(
    envelope +
      confetti([
        [120, 90],
        [360, 90],
        [374, 280],
      ]),
  ),
  noCard: onBackground(
    at(-20, 34, 0.9, bankCard('#9DB4C8')) +
      at(40, -6, 1, bankCard(blue)) +
      oval(352, 262, 36, 36, white) +
      oval(352, 262, 30, 30, sky) +
      line('M338 262h28M352 248v28', white, 7),
  ),
  noAddress: onBackground(
    standing('plant', green, 370, 322, 0.36) +
      box(140, 168, 190, 150, 8, white) +
      line('M120 182l115-96 115 96', blue, 18) +
      box(210, 226, 50, 92, 8, sky) +
      box(158, 206, 36, 36, 6, '#DCEBF5') +
      box(276, 206, 36, 36, 6, '#DCEBF5'),
  ),
  codeMissing: onBackground(
    phone(squareCode(196, 122, 88) + viewfinder(188, 114, 104, 104, sky)) + cross(316, 262, 32),
  ),
  welcomeToStore: onBackground(
    shopFront +
      confetti([
        [80, 90],
        [110, 60],
        [240, 50],
        [376, 60],
        [404, 110],
      ]),
  ),
  /** A phone that has just got a code. */
  code: onBackground(
    phone(lines + box(200, 254, 80, 26, 13, sky)) +
      box(120, 154, 240, 74, 20, yellow) +
      shape('M180 224h36l-30 28z', yellow) +
      [0, 1, 2, 3, 4, 5].map((n) => oval(155 + n * 34, 191, 9, 9, white)).join(''),
  ),
  voucherCard: at(90, 120, 7, icon('gift', yellow)) + coin(320, 70, 44),
  livingRoom:
    box(0, 0, 780, 380, 0, background) +
    box(0, 318, 780, 62, 0, '#D6E2EF') +
    at(470, 34, 0.3, thing('frame', sky)) +
    at(196, 96, 0.56, thing('sofa-3', yellow)) +
    at(60, 74, 0.6, thing('floor-lamp', red)) +
    at(486, 118, 0.5, thing('plant', green)),
};

/** A map pin for the customer's address: 115 x 147. */
export const housePin =
  oval(57.5, 139, 26, 6, '#C2CFDC') +
  shape('M57.5 138S8 92 8 55a49.5 49.5 0 0 1 99 0c0 37-49.5 83-49.5 83z', red) +
  oval(57.5, 55, 35, 35, white) +
  at(30.5, 27, 2.25, icon('home', blue));

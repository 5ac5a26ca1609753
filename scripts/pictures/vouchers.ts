import { at, box, line, oval, shade, shape, tornEdge, words } from '../../backend/pictures/shapes';
import { heading, type Pictures, wide } from './frames';
import { icon } from './icons';
import { background, blue, green, grey, red, sky, white, yellow } from './palette';
import {
  check,
  coin,
  confetti,
  dots,
  giftBox,
  parcel,
  phone,
  shopFront,
  standing,
  ticket,
} from './things';

/** A collected stamp: 120 x 120. */
const stamp = (fill: string, inner = fill) =>
  oval(60, 60, 56, 56, fill) +
  oval(60, 60, 47, 47, white) +
  oval(60, 60, 42, 42, fill) +
  at(27, 26, 2.75, icon('home', inner === fill ? white : inner));

const arrowBack = (x: number, y: number, scale: number) =>
  at(x, y, scale, oval(12, 12, 14, 14, white) + icon('back', sky));

interface Look {
  fill: string;
  /** A drawing of 400 x 280. */
  art: string;
}

const looks: Record<string, Look> = {
  store: { fill: yellow, art: at(-10, -46, 0.94, shopFront) },
  online: {
    fill: sky,
    art: at(
      10,
      -24,
      0.9,
      phone(at(201, 116, 3.2, icon('bag', sky)) + box(200, 216, 80, 26, 13, yellow)),
    ),
  },
  cashback: {
    fill: green,
    art: coin(168, 170, 64) + coin(262, 112, 44) + arrowBack(226, 170, 2.8),
  },
  refund: { fill: '#7493AA', art: parcel(104, 66, 176) + arrowBack(238, 158, 3) },
  points: { fill: blue, art: giftBox(116, 62, 1.5, red) + coin(276, 190, 44) },
  shopping: {
    fill: red,
    art:
      standing('armchair', yellow, 180, 250, 0.68) +
      standing('floor-lamp', '#FFFFFF', 300, 250, 0.56),
  },
  deals: { fill: red, art: giftBox(112, 56, 1.56, blue) + at(246, 40, 4, icon('percent')) },
  stamps: { fill: blue, art: at(84, 56, 1.25, stamp(red)) + at(226, 128, 0.92, stamp(yellow)) },
};

const leftHalf =
  'M28 0H420a20 20 0 0 0 20 20V260a20 20 0 0 0-20 20H28a28 28 0 0 1-28-28V28A28 28 0 0 1 28 0z';
const rightHalf =
  'M460 0H932a28 28 0 0 1 28 28V252a28 28 0 0 1-28 28H460a20 20 0 0 0-20-20V20a20 20 0 0 0 20-20z';

/** A voucher: a drawing on the left, and space for the app's text on the right. */
const card = (name: string, text = '') => {
  const { fill, art } = looks[name] ?? { fill: blue, art: '' };
  return wide(
    960,
    280,
    shape(leftHalf, fill) +
      shape(rightHalf, '#EEF4FA') +
      oval(210, 140, 108, 108, shade(fill, 0.16)) +
      at(10, 0, 1, art) +
      dots(440, 34, 246, grey) +
      text,
    1080,
  );
};

/** The picture at the top of a voucher's page. */
const detail = (name: string) => {
  const { fill, art } = looks[name] ?? { fill: blue, art: '' };
  return wide(
    900,
    452,
    box(0, 0, 900, 452, 0, fill) +
      oval(450, 226, 214, 214, shade(fill, 0.14)) +
      oval(450, 226, 168, 168, shade(fill, 0.24)) +
      at(168, 32, 1.42, art) +
      confetti([
        [110, 96],
        [180, 210],
        [96, 330],
        [236, 380],
        [720, 70],
        [800, 180],
        [700, 300],
        [810, 372],
      ]) +
      tornEdge(900, 452),
    1125,
  );
};

/** The picture above a question about a voucher or stamps. */
const question = (content: string) =>
  wide(453, 256, box(0, 0, 453, 256, 24, background) + content, 840);

const swap = line('M200 112h52M238 96l16 16-16 16M252 152h-52M214 136l-16 16 16 16', sky, 9);

export const vouchers: Pictures = {
  'domvela/store-voucher.webp': card(
    'store',
    heading(482, 134, 'Voucher Toko', 'Dipakai di kasir toko', 52, blue, 38),
  ),
  'domvela/online-voucher.webp': card(
    'online',
    heading(482, 134, 'Voucher Online', 'Dipakai di aplikasi', 52, blue, 38),
  ),
  'domvela/cashback-voucher.webp': card('cashback'),
  'domvela/refund-voucher.webp': card('refund'),
  'domvela/point-voucher.webp': card('points'),
  'domvela/voucher-keriting.webp': card('shopping'),
  'domvela/deals-voucher.webp': card('deals'),
  'DomvelaStamps/voucherStampList.webp': card('stamps'),

  'domvela/cashback-voucher-detail.webp': detail('cashback'),
  'domvela/refund-voucher-detail.webp': detail('refund'),
  'domvela/voucher-point-detail.webp': detail('points'),
  'domvela/deals-voucher-detail.webp': detail('deals'),
  'DomvelaStamps/voucherStampDetail.webp': detail('stamps'),

  'domvela/redeem-voucher-pop-up.webp': wide(
    559,
    318,
    box(0, 0, 559, 318, 24, background) +
      at(38, -26, 1, ticket(red, 'gift')) +
      coin(126, 236, 44) +
      coin(196, 262, 30),
    640,
  ),
  'domvela/voucher-new.webp': wide(
    800,
    128,
    box(0, 0, 800, 128, 20, '#FCEFCF') +
      oval(0, 64, 18, 18, white) +
      oval(800, 64, 18, 18, white) +
      dots(520, 20, 110, yellow),
  ),

  'DomvelaStamps/iconStamp.png': wide(120, 120, stamp(red), 90),
  'DomvelaStamps/Stamp.webp': wide(120, 120, stamp(red), 180),
  'DomvelaStamps/StampNotExchange.webp': wide(
    120,
    120,
    oval(60, 60, 56, 56, '#CACACA') + at(27, 26, 2.75, icon('gift')),
    180,
  ),
  'DomvelaStamps/StampExchange.webp': wide(
    120,
    120,
    oval(60, 60, 56, 56, yellow) + at(27, 26, 2.75, icon('gift', blue)),
    180,
  ),
  'DomvelaStamps/floatingIcon.png': wide(
    240,
    240,
    oval(120, 126, 104, 104, blue) +
      at(44, 20, 1.26, stamp(red)) +
      box(26, 160, 188, 50, 25, yellow) +
      words(120, 197, 'Stamp', { size: 36, fill: blue, weight: 800, anchor: 'middle' }),
    360,
  ),
  'DomvelaStamps/BannerDigistamp.webp': wide(
    1151,
    485,
    box(0, 0, 1151, 485, 24, blue) +
      oval(1010, 250, 330, 330, '#204B82') +
      words(64, 150, 'Domvela Stamp', { size: 72, fill: white, weight: 800 }) +
      words(64, 232, 'Rewards', { size: 72, fill: white, weight: 800 }) +
      words(64, 300, 'Kumpulkan, lalu tukarkan', { size: 46, fill: white, weight: 500 }) +
      [0, 1, 2, 3, 4]
        .map((n) =>
          at(64 + n * 108, 346, 0.8, n < 3 ? stamp(red) : oval(60, 60, 56, 56, '#3A6096')),
        )
        .join('') +
      standing('armchair', yellow, 960, 430, 0.92) +
      standing('plant', green, 800, 430, 0.46) +
      giftBox(1040, 330, 0.86),
    960,
  ),
  'DomvelaStamps/stampsConfirmation.webp': question(
    at(48, 58, 1.16, stamp(red)) + swap + standing('armchair', yellow, 346, 204, 0.58),
  ),
  'DomvelaStamps/voucherToStamp.png': question(
    at(2, 34, 0.5, ticket(sky, 'percent')) + swap + at(278, 58, 1.16, stamp(red)),
  ),
  'DomvelaStamps/successExchange.png': question(
    at(80, 58, 1.16, stamp(red)) +
      at(164, 40, 1.16, stamp(yellow)) +
      at(236, 64, 1.16, stamp(red)) +
      check(364, 196, 28) +
      confetti([
        [50, 60],
        [80, 210],
        [150, 30],
        [390, 50],
        [410, 120],
      ]),
  ),
};

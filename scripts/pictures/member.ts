import { at, box, line, oval, shade, shape, words } from '../../backend/pictures/shapes';
import { face } from './faces';
import { disc, heading, type Pictures, sign, spot, wide } from './frames';
import { icon } from './icons';
import { wordmark } from './letters';
import { blue, green, red, sky, white, yellow } from './palette';
import { scenes } from './scenes';
import { coin, standing } from './things';

/** A customer's card with overlapping roofs and a name. Cards with a code have a QR sign. */
const card = (name: string, background: string, roofs: string[], accent: string, hasCode = true) =>
  wide(
    960,
    640,
    box(0, 0, 960, 640, 0, background) +
      roofs
        .map((fill, n) =>
          shape(`M${260 + n * 130} 640L${700 + n * 60} ${210 + n * 130}L1500 960z`, fill),
        )
        .join('') +
      line('M548 350L700 202l300 290', accent, 9) +
      at(54, 48, 1.1, wordmark(white, yellow)) +
      words(56, 578, name, { size: 60, fill: white, weight: 600 }) +
      (hasCode ? box(776, 456, 128, 128, 24, white) + at(792, 472, 4, icon('qr', blue)) : ''),
  );

const benefits = {
  disc_result: ['percent', red],
  free_result: ['truck', sky],
  pts_result: ['award', yellow],
  birthday_result: ['cake', '#B86A9A'],
  buy_get_pts_result: ['coin', shade(green, -0.15)],
  online_result: ['phone', sky],
  store_result: ['shop', blue],
} as const;

const settings = {
  home_revamp: 'home',
  card_revamp: 'card',
  lock_revamp: 'lock',
};

const notices = {
  'notif-act-01_result': ['notification', sky],
  'notif-act-02_result': ['percent', red],
  'domvela/notif_artikel_result': ['news', shade(green, -0.15)],
  'domvela/notif_member_result': ['card', blue],
  'domvela/notif_online_result': ['bag', yellow],
} as const;

/** Pictures for the profile page, the membership, and messages to customers. */
export const member: Pictures = {
  'domvela/card-member-black.png': card(
    'Member',
    '#132B4C',
    ['#193560', '#1F4175', '#264D89'],
    yellow,
  ),
  'domvela/card-member-platinum.png': card(
    'Ultimate Member',
    '#5B6B80',
    ['#6A7B91', '#7B8CA2', '#8E9EB3'],
    white,
  ),
  'domvela/card-non-member.png': card(
    'Kartu pelanggan',
    '#0A7DB8',
    ['#1C8BC4', '#2E99CF', '#43A7D9'],
    white,
    false,
  ),
  'domvela/keuntungan-member.webp': wide(
    720,
    260,
    box(0, 0, 720, 260, 0, '#FCEFCF') +
      words(36, 84, 'Jadi member', { size: 44, fill: blue, weight: 800 }) +
      words(36, 136, 'Domvela Rewards', { size: 44, fill: blue, weight: 800 }) +
      words(36, 196, 'Poin, voucher, dan harga khusus', { size: 28, fill: blue, weight: 500 }) +
      at(500, 26, 0.5, box(30, 90, 330, 210, 26, blue) + scenes.voucherCard),
  ),
  'domvela/member_result.webp': wide(
    1200,
    435,
    box(0, 0, 1200, 435, 0, '#FCEFCF') +
      oval(860, 240, 250, 250, '#F8E2AC') +
      heading(56, 206, 'Domvela Rewards', 'Poin di setiap belanja', 60, blue, 42) +
      at(
        650,
        84,
        1,
        `<g transform="rotate(-6)">${box(0, 60, 330, 210, 24, blue)}${at(28, 88, 0.5, wordmark(white, yellow))}${box(28, 222, 130, 14, 7, white)}</g>`,
      ) +
      standing('armchair', sky, 1080, 404, 0.7) +
      coin(1010, 96, 42) +
      coin(1090, 70, 26) +
      coin(650, 376, 30),
  ),
  'domvela/welcome.webp': wide(780, 380, scenes.livingRoom, 1170),
  'domvela/change-phone.webp': wide(559, 332, at(40, -14, 1, scenes.code), 839),
  'domvela/change_password_result.webp': spot(scenes.password),
  'domvela/alamat-kosong.webp': wide(544, 310, at(48, -14, 0.93, scenes.noAddress), 816),
  'domvela/empty_cc.webp': wide(544, 310, at(48, -14, 0.93, scenes.noCard), 816),
  ...Object.fromEntries(
    Object.entries(benefits).map(([name, [drawing, fill]]) => [
      `domvela/${name}.webp`,
      disc(drawing, fill, 150),
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(settings).map(([name, drawing]) => [
      `domvela/${name}.webp`,
      sign(icon(drawing, blue), 72),
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(notices).map(([name, [drawing, fill]]) => [
      `${name}.webp`,
      disc(drawing, fill, 150),
    ]),
  ),

  'poin-kosong.webp': wide(347, 488, scenes.emptyJar, 694),
  'review_app.webp': wide(480, 168, scenes.review, 1080),
  ...Object.fromEntries(
    [1, 2, 3, 4, 5].map((rating) => [
      `domvela/Rating/rating${rating}.png`,
      wide(120, 120, face(rating), 144),
    ]),
  ),
};

import { at, box, line, oval } from '../../backend/pictures/shapes';
import { heading, type Pictures, sign, spot, wide } from './frames';
import { icon } from './icons';
import { background, blue, faint, green, red, sky, white, yellow } from './palette';
import { scenes } from './scenes';
import {
  bankCard,
  bars,
  check,
  code,
  parcel,
  phone,
  shopFront,
  standing,
  viewfinder,
} from './things';

/** Fits the middle of a scene of 480 x 360 into a picture of another size. */
const cut = (width: number, height: number, content: string, pixels: number) => {
  const scale = Math.min(width / 400, height / 310);
  return wide(
    width,
    height,
    box(0, 0, width, height, Math.min(width, height) * 0.08, background) +
      at(width / 2 - 240 * scale, height / 2 - 182 * scale, scale, content),
    pixels,
  );
};

const label =
  box(120, 96, 190, 150, 16, white) + bars(144, 124, 142, 70) + box(144, 210, 90, 12, 6, faint);
const scanned = label + viewfinder(126, 106, 178, 106) + line('M112 160h206', red, 6);
const codePhone = phone(
  code(196, 124, 88) + box(196, 232, 88, 14, 7, faint) + box(196, 256, 56, 14, 7, faint),
);
const cartPhone = phone(
  at(195, 100, 3.8, icon('cart', blue)) +
    box(196, 220, 88, 34, 17, sky) +
    line('M224 237l10 9 20-20', white, 6),
);
const payPhone = phone(at(148, 74, 0.39, bankCard(sky)) + box(196, 232, 88, 34, 17, green));
const form = (rows: number) =>
  phone(
    oval(240, 112, 24, 24, sky) +
      Array.from({ length: rows }, (_, n) => box(196, 150 + n * 32, 88, 20, 6, '#DCE6F0')).join(
        '',
      ) +
      box(196, 156 + rows * 32, 88, 26, 13, blue),
  );

const steps = {
  check_in_store: at(-40, 0, 1, shopFront) + at(150, 36, 0.9, codePhone),
  scan_product: at(-50, 10, 1, scanned) + standing('armchair', yellow, 350, 318, 0.56),
  check_out: at(-70, 0, 1, cartPhone) + parcel(250, 206, 140),
  payment: at(-80, 0, 1, payPhone) + at(130, 50, 0.66, bankCard(blue)) + check(400, 250, 28),
  check_out_point: at(-90, 0, 1, codePhone) + parcel(240, 176, 176) + check(404, 176, 28),
  bring_it_home:
    box(250, 186, 160, 132, 8, white) +
    line('M232 196l98-84 98 84', blue, 18) +
    box(306, 236, 48, 82, 6, sky) +
    standing('armchair', yellow, 150, 318, 0.7),
};

/** Pictures for shopping in a store with the app. */
export const inStore: Pictures = {
  ...Object.fromEntries(
    Object.entries(steps).map(([name, content]) => [
      `domvela/ScanAndShop/${name}.webp`,
      cut(518, 302, content, 777),
    ]),
  ),
  'domvela/ScanAndShop/banner_scan_and_shop.webp': wide(
    1122,
    357,
    box(0, 0, 1122, 357, 0, blue) +
      oval(880, 200, 250, 250, '#204B82') +
      heading(60, 160, 'Scan & Shop', 'Pindai, bayar, bawa pulang', 74, white) +
      at(560, 14, 0.98, codePhone) +
      standing('armchair', yellow, 960, 330, 0.66),
  ),
  'domvela/ScanAndShop/welcome_store.webp': wide(
    538,
    330,
    at(29, -8, 1, scenes.welcomeToStore),
    807,
  ),
  'domvela/ScanAndShop/bag_icon.webp': sign(icon('bag', blue), 72),
  'new-retail/domvela-store.webp': wide(384, 380, at(-54, 7, 1, scenes.store), 306),
  'new-retail/qr-code-not-found.webp': spot(scenes.codeMissing),
  'domvela/store-not-detected.webp': wide(632, 360, at(76, 0, 1, scenes.storeMissing), 868),

  'orv-new-retail/scan-orv-retail-online.webp': cut(480, 280, at(-48, -46, 1.34, scanned), 480),
  'orv-new-retail/cart-orv-retail-online.webp': cut(500, 280, cartPhone, 480),
  'orv-new-retail/bukti-orv-retail-online.webp': cut(
    480,
    280,
    at(-50, 0, 1, codePhone) + parcel(280, 216, 120),
    480,
  ),
  'orv-new-retail/login-orv-new-retail-guide.webp': cut(296, 210, form(2), 370),
  'orv-new-retail/daftar-orv-new-retail-guide.webp': cut(296, 210, form(3), 370),
  'orv-new-retail/scan-qr-first-guide.webp': cut(
    240,
    240,
    at(20, 34, 0.82, shopFront) + at(180, 90, 0.7, codePhone),
    370,
  ),
  'orv-new-retail/scan-qr-second-guide.webp': cut(
    240,
    240,
    box(150, 90, 180, 180, 20, white) + code(174, 114, 132) + viewfinder(136, 76, 208, 208, sky),
    370,
  ),
};

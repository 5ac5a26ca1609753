import { badge } from '../../backend/pictures/scenes';
import { at, box, line, oval, shape, words } from '../../backend/pictures/shapes';
import { heartFilled, icon } from './icons';
import { wordmark } from './letters';
import { face, scenes, slides, thing } from './scenes';

export interface Picture {
  /** The size of the drawing, and how wide the file becomes: three times what screens show. */
  width: number;
  height: number;
  pixels: number;
  content: string;
}

const blue = '#193E6D';
const sky = '#008ED1';
const yellow = '#f4b930';
const red = '#dd4a35';
const grey = '#A9B4C0';

const sign = (content: string, pixels = 78): Picture => ({
  width: 24,
  height: 24,
  pixels,
  content,
});
const spot = (content: string): Picture => ({ width: 480, height: 360, pixels: 720, content });
const slide = (content: string): Picture => ({ width: 720, height: 720, pixels: 900, content });
const wide = (width: number, height: number, content: string, pixels = width): Picture => ({
  width,
  height,
  pixels,
  content,
});

const label = (text: string, fill: string, width = 250) =>
  wide(
    width,
    100,
    box(3, 3, width - 6, 94, 20, fill) +
      words(width / 2, 66, text, { size: 40, fill: '#FFFFFF', weight: 800, anchor: 'middle' }),
    width,
  );

/** A delivery method: an icon over two words, in colour when it is offered. */
const delivery = (name: string, first: string, second: string, active: boolean) => {
  const color = active ? blue : grey;
  return wide(
    330,
    110,
    box(2, 2, 326, 106, 18, active ? '#E8EFF7' : '#F3F5F7') +
      at(18, 22, 2.8, icon(name, active ? sky : grey)) +
      words(100, 50, first, { size: 30, fill: color }) +
      words(100, 84, second, { size: 26, fill: color, weight: 500 }),
    330,
  );
};

/** The ground of a member card: roofs behind one another. What the card says stands on top of it. */
const memberCard = (ground: string, roofs: string[], accent: string) =>
  wide(
    960,
    640,
    box(0, 0, 960, 640, 0, ground) +
      roofs
        .map((fill, n) =>
          shape(`M${260 + n * 130} 640L${700 + n * 60} ${210 + n * 130}L1500 960z`, fill),
        )
        .join('') +
      line('M548 350L700 202l300 290', accent, 9) +
      at(54, 48, 0.95, wordmark('#FFFFFF', yellow)),
  );

/** A partner's name on a white plate. */
const partner = (name: string, fill: string) =>
  wide(
    399,
    132,
    box(2, 2, 395, 128, 20, '#F5F7FA') +
      words(200, 80, name, { size: 44, fill, weight: 800, anchor: 'middle' }),
    399,
  );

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

const stamp = (fill: string, inner: string) =>
  oval(60, 60, 54, 54, fill) + oval(60, 60, 44, 44, '#FFFFFF') + at(24, 24, 3, icon('home', inner));

const checker = [0, 1, 2, 3]
  .flatMap((x) =>
    [0, 1, 2, 3].map((y) => box(x * 12, y * 12, 12, 12, 0, (x + y) % 2 ? '#FFFFFF' : '#D5DCE4')),
  )
  .join('');

/** Every picture of the app by its path below App/assets/images. */
export const pictures: Record<string, Picture> = {
  'app-icon.png': wide(
    1024,
    1024,
    box(0, 0, 1024, 1024, 0, blue) +
      line('M292 792V320h150a236 236 0 0 1 0 472z', '#FFFFFF', 96) +
      line('M384 620l120-104 120 104', yellow, 60),
    1024,
  ),
  'adaptive-icon.png': wide(
    1024,
    1024,
    at(
      172,
      172,
      0.66,
      line('M292 792V320h150a236 236 0 0 1 0 472z', '#FFFFFF', 96) +
        line('M384 620l120-104 120 104', yellow, 60),
    ),
    1024,
  ),
  'splash.png': wide(332, 72, wordmark(blue, yellow), 960),

  'domvela/home.webp': sign(icon('home')),
  'domvela/order-list.webp': sign(icon('order-list')),
  'domvela/store-locator.webp': sign(icon('store-locator')),
  'domvela/help-center.webp': sign(icon('help-center')),
  'domvela/profile.webp': sign(icon('profile')),
  'domvela/notification.webp': sign(icon('notification')),
  'domvela/cart.webp': sign(icon('cart')),
  'domvela/wishlist.webp': sign(icon('heart')),
  'domvela/filter_result.webp': sign(icon('filter')),
  'domvela/add_wishlist_result.webp': sign(heartFilled(red), 60),
  'domvela/wishlist_result.webp': sign(icon('heart', '#757886'), 60),
  'domvela/point_result.webp': sign(icon('coin', yellow), 60),
  'domvela/voucher_result.webp': sign(icon('ticket', sky), 60),
  'domvela/active_result.webp': sign(icon('star', yellow), 60),
  'domvela/free-banner-icon.webp': sign(icon('truck', sky), 96),
  'domvela/domvela-logo.webp': wide(332, 72, wordmark(blue, yellow), 480),
  'domvela/wordmark-white.webp': wide(332, 72, wordmark('#FFFFFF', yellow), 480),
  'mondavio-logo-copy.webp': wide(332, 72, wordmark('#FFFFFF', yellow), 640),
  'new-retail/domvela-logo.webp': wide(
    320,
    320,
    box(0, 0, 320, 320, 0, '#E8EFF7') + at(24, 128, 0.85, wordmark(blue, yellow)),
    320,
  ),
  'new-retail/domvela-store.webp': spot(scenes.store),

  'domvela/warning_wishlist_result.webp': spot(scenes.wishlist),
  'domvela/email_approved_result.webp': spot(scenes.email),
  'domvela/edit-profile-warn.webp': spot(scenes.profileWarning),
  'domvela/change-phone-approved.webp': spot(scenes.phoneChanged),
  'domvela/change-email-approved.webp': spot(scenes.emailChanged),
  'domvela/success-voucher-deals.webp': spot(scenes.voucher),
  'domvela/saved_address.webp': spot(scenes.address),
  'domvela/saved_cc.webp': spot(scenes.card),
  'domvela/waiting_for_delivery_result.webp': spot(scenes.delivery),
  'domvela/no_delivery_result.webp': spot(scenes.noDelivery),
  'domvela/no_installment_result.webp': spot(scenes.noInstallation),
  'domvela/empty_order_result.webp': spot(scenes.emptyOrder),
  'domvela/store-not-detected.webp': spot(scenes.storeMissing),
  'cart/empty_cart_result.webp': spot(scenes.emptyCart),
  'poin-kosong.webp': spot(scenes.emptyPoints),
  'maintenance.webp': spot(scenes.maintenance),
  'update-mobile-app.webp': spot(scenes.update),
  'review_app.webp': wide(480, 168, at(0, -90, 1, scenes.review), 1080),
  'offline.webp': spot(scenes.offline),
  'not-found.webp': spot(scenes.notFound),
  'inbox.webp': spot(scenes.message),

  'intro/intro-1.webp': slide(slides['intro-1']),
  'intro/intro-2.webp': slide(slides['intro-2']),
  'intro/intro-3.webp': slide(slides['intro-3']),
  'intro/intro-background.webp': wide(
    390,
    844,
    box(0, 0, 390, 844, 0, '#FFFFFF') +
      oval(60, 40, 190, 150, '#F3F7FB') +
      oval(360, 790, 200, 160, '#F8F1DF'),
    780,
  ),

  'domvela/card-member-black.png': memberCard('#132B4C', ['#193560', '#1F4175', '#264D89'], yellow),
  'domvela/card-member-platinum.png': memberCard(
    '#5B6B80',
    ['#6A7B91', '#7B8CA2', '#8E9EB3'],
    '#FFFFFF',
  ),
  'domvela/card-non-member.png': memberCard(
    '#0A7DB8',
    ['#1C8BC4', '#2E99CF', '#43A7D9'],
    '#FFFFFF',
  ),
  'domvela/keuntungan-member.webp': wide(
    720,
    260,
    box(0, 0, 720, 260, 0, '#FCEFCF') +
      words(36, 84, 'Jadi member', { size: 44, fill: blue, weight: 800 }) +
      words(36, 136, 'Domvela Rewards', { size: 44, fill: blue, weight: 800 }) +
      words(36, 196, 'Poin, voucher, dan harga khusus', { size: 25, fill: blue, weight: 500 }) +
      at(500, 26, 0.5, box(30, 90, 330, 210, 26, blue) + scenes.voucherCard),
  ),
  'domvela/welcome.webp': wide(780, 380, scenes.livingRoom, 1170),
  'domvela/change-phone.webp': wide(559, 332, at(40, -14, 1, scenes.code), 839),
  'domvela/klom-profile.webp': partner('KLOM', '#B8542F'),
  'domvela/home-veranto.webp': partner('Veranto', '#3A7A5C'),
  'domvela/domvela-custom.webp': partner('Custom', blue),
  'domvela/domvela-electronic-big.webp': partner('Electronic', sky),
  'domvela/lendora.webp': partner('lendora', '#8A5A9E'),
  'domvela/optiqua.webp': partner('Optiqua', '#2F3540'),
  'domvela/verified_result.webp': wide(
    300,
    60,
    box(0, 0, 300, 60, 30, '#DDEFE4') +
      at(14, 6, 2, line('M5 12l5 5 9-10', '#3F8A5F', 3)) +
      words(76, 41, 'Terverifikasi', { size: 30, fill: '#3F8A5F' }),
    300,
  ),
  'domvela/unverified_badges.webp': wide(
    300,
    60,
    box(0, 0, 300, 60, 30, '#FBE3DF') +
      at(14, 6, 2, line('M12 6v8M12 18v0.1', red, 3)) +
      words(64, 40, 'Belum verifikasi', { size: 27, fill: red }),
    300,
  ),

  'stock-habis.webp': label('Stok Habis', '#4A5462'),
  'stock-inactive.webp': label('Tidak Dijual', grey, 270),
  'flashsale.webp': wide(
    120,
    120,
    shape('M0 0h120L0 120z', red) + at(12, 10, 2.2, icon('bolt', yellow)),
    180,
  ),
  'image-on-progress.webp': wide(
    240,
    240,
    box(0, 0, 240, 240, 0, '#EAEFF4') +
      at(64, 50, 0.24, thing('sofa-2', '#B9C6D4')) +
      words(120, 190, 'Segera hadir', { size: 26, fill: '#8896A6', anchor: 'middle' }),
  ),
  'transparant-image.webp': wide(12, 12, ''),
  'others-color.webp': wide(
    48,
    48,
    [red, yellow, '#8dbba3', sky]
      .map((fill, n) => box((n % 2) * 24, Math.floor(n / 2) * 24, 24, 24, 0, fill))
      .join(''),
    96,
  ),
  'mixed-color.webp': wide(
    48,
    48,
    [red, yellow, '#8dbba3', sky].map((fill, n) => box(n * 12, 0, 12, 48, 0, fill)).join(''),
    96,
  ),
  'transparant-color.webp': wide(48, 48, checker, 96),
  'icon/sameday-instant-delivery-pdp.webp': sign(icon('truck', sky), 66),
  'icon/instant-delivery-pcp.webp': sign(icon('bolt', yellow), 75),
  'instalasi.webp': wide(
    1000,
    200,
    box(0, 0, 1000, 200, 24, '#E5F7FF') +
      at(34, 20, 6.6, icon('tools', sky)) +
      words(230, 96, 'Termasuk pemasangan', { size: 50, fill: blue }) +
      words(230, 150, 'Teknisi kami datang ke rumah Anda', {
        size: 34,
        fill: '#757886',
        weight: 500,
      }),
  ),

  'delivery-logo/reguler-active.webp': delivery('truck', 'Kurir', 'Reguler', true),
  'delivery-logo/reguler-inactive.webp': delivery('truck', 'Kurir', 'Reguler', false),
  'delivery-logo/ownfleet-domvela-active.webp': delivery('home', 'Domvela', 'Delivery', true),
  'delivery-logo/ownfleet-domvela-inactive.webp': delivery('home', 'Domvela', 'Delivery', false),
  'delivery-logo/same-day-active.webp': delivery('gift', 'Same Day', 'Delivery', true),
  'delivery-logo/same-day-inactive.webp': delivery('gift', 'Same Day', 'Delivery', false),
  'delivery-logo/instant-delivery-pdp-active.webp': delivery('bolt', 'Instant', 'Delivery', true),
  'delivery-logo/instant-delivery-pdp-inactive.webp': delivery(
    'bolt',
    'Instant',
    'Delivery',
    false,
  ),

  'DomvelaStamps/iconStamp.png': wide(120, 120, stamp(red, red), 90),
  'DomvelaStamps/Stamp.webp': wide(120, 120, stamp(red, red), 180),
  'DomvelaStamps/StampNotExchange.webp': wide(120, 120, stamp('#D5DCE4', '#D5DCE4'), 180),
  'DomvelaStamps/StampExchange.webp': wide(120, 120, stamp('#8dbba3', '#8dbba3'), 180),

  ...Object.fromEntries(
    [1, 2, 3, 4, 5].map((rating) => [
      `domvela/Rating/rating${rating}.png`,
      wide(120, 120, face(rating), 144),
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(banks).map(([name, [text = '', fill = blue]]) => [
      `bankInstallment/${name}.webp`,
      wide(240, 120, badge(text, fill), 240),
    ]),
  ),
  'bankInstallment/transparant-image.webp': wide(12, 12, ''),
};

import { at, box, line, oval, shape, words } from '../../backend/pictures/shapes';
import { brand } from './brand';
import { catalogue } from './catalogue';
import { heading, type Pictures, sign, spot, wide } from './frames';
import { heartFilled, icon } from './icons';
import { inStore } from './inStore';
import { member } from './member';
import { orders } from './orders';
import { pages, renewal, slides, slidesBackground } from './pages';
import { blue, green, grey, red, sky, white, yellow } from './palette';
import { scenes } from './scenes';
import { parcel, standing } from './things';
import { vouchers } from './vouchers';

const label = (text: string, fill: string, width = 250) =>
  wide(
    width,
    100,
    box(3, 3, width - 6, 94, 20, fill) +
      words(width / 2, 64, text, { size: 38, fill: white, weight: 800, anchor: 'middle' }),
  );

const checker = [0, 1, 2, 3]
  .flatMap((x) =>
    [0, 1, 2, 3].map((y) => box(x * 12, y * 12, 12, 12, 0, (x + y) % 2 ? white : '#D5DCE4')),
  )
  .join('');

const noPicture =
  box(0, 0, 120, 120, 0, '#EAEFF4') +
  line('M30 34h60v52H30z', '#B9C6D4', 6) +
  shape('M36 80l17-22 12 14 8-9 11 17z', '#B9C6D4') +
  oval(74, 50, 6, 6, '#B9C6D4');

const page = (content: string) => wide(480, 480, content, 960);
const slide = (content: string) => wide(720, 480, content, 960);

/** Every picture of the app by its path below App/assets/images. */
export const pictures: Pictures = {
  ...brand,
  ...catalogue,
  ...inStore,
  ...member,
  ...orders,
  ...vouchers,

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
  'domvela/free-banner-icon.webp': sign(icon('truck', sky), 120),
  'help-index-icon/help-index-icon.webp': sign(icon('help-center', blue), 90),

  'domvela/warning_wishlist_result.webp': spot(scenes.wishlist),
  'domvela/email_approved_result.webp': spot(scenes.email),
  'domvela/edit-profile-warn.webp': spot(scenes.profileWarning),
  'domvela/change-phone-approved.webp': spot(scenes.phoneChanged),
  'domvela/change-email-approved.webp': spot(scenes.emailChanged),
  'domvela/success-voucher-deals.webp': spot(scenes.voucher),
  'domvela/saved_address.webp': spot(scenes.address),
  'domvela/saved_cc.webp': spot(scenes.card),
  'cart/empty_cart_result.webp': spot(scenes.emptyCart),
  'offline.webp': spot(scenes.offline),
  'not-found.webp': spot(scenes.notFound),
  'inbox.webp': spot(scenes.message),
  'promo/promo-berakhir.webp': spot(scenes.promoOver),
  'help-banner.webp': wide(
    972,
    487,
    box(0, 0, 972, 487, 0, '#E5F7FF') +
      oval(730, 250, 210, 210, '#CDEBFA') +
      heading(60, 210, 'Butuh bantuan?', 'Tanya kami lewat WhatsApp', 62) +
      box(60, 300, 250, 72, 36, sky) +
      words(185, 347, 'Chat sekarang', { size: 28, fill: white, anchor: 'middle' }) +
      standing('armchair', yellow, 730, 430, 0.92) +
      box(770, 70, 150, 96, 28, blue) +
      shape('M800 160h44l-40 36z', blue) +
      [0, 1, 2].map((n) => oval(813 + n * 32, 118, 9, 9, white)).join(''),
  ),
  'returns-banner.webp': wide(
    972,
    487,
    box(0, 0, 972, 487, 0, '#E5F7FF') +
      oval(730, 250, 210, 210, '#CDEBFA') +
      heading(60, 210, 'Tidak cocok?', 'Barang bisa dikembalikan', 62) +
      box(60, 300, 250, 72, 36, sky) +
      words(185, 347, 'Lihat caranya', { size: 28, fill: white, anchor: 'middle' }) +
      parcel(610, 216, 240) +
      line('M840 190v-30a70 70 0 0 0-140 0v16M666 142l34 34 34-34', blue, 18),
  ),
  'ambil-sendiri.webp': spot(scenes.store),
  'dikirim.webp': spot(scenes.delivery),
  'maintenance.webp': page(pages.maintenance),
  'update-mobile-app.webp': page(pages.update),

  'intro/intro-1.webp': slide(slides['intro-1']),
  'intro/intro-2.webp': slide(slides['intro-2']),
  'intro/intro-3.webp': slide(slides['intro-3']),
  'domvela/splash_screen2.jpg': wide(390, 844, renewal, 1170),
  'intro/intro-background.webp': wide(1084, 880, slidesBackground),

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
      standing('sofa-2', '#B9C6D4', 120, 148, 0.4) +
      words(120, 196, 'Segera hadir', { size: 26, fill: '#6F7F90', anchor: 'middle' }),
  ),
  'noimage.webp': wide(120, 120, noPicture, 300),
  'transparant-image.webp': wide(12, 12, ''),
  'others-color.webp': wide(
    48,
    48,
    [red, yellow, green, sky]
      .map((fill, n) => box((n % 2) * 24, Math.floor(n / 2) * 24, 24, 24, 0, fill))
      .join(''),
    96,
  ),
  'mixed-color.webp': wide(
    48,
    48,
    [red, yellow, green, sky].map((fill, n) => box(n * 12, 0, 12, 48, 0, fill)).join(''),
    96,
  ),
  'transparant-color.webp': wide(48, 48, checker, 96),
  'icon/sameday-instant-delivery-pdp.webp': sign(icon('truck', sky), 66),
  'icon/instant-delivery-pcp.webp': wide(25, 18, at(0.5, -3, 1, icon('bolt', yellow)), 75),
  'instalasi.webp': wide(
    1000,
    180,
    box(0, 0, 1000, 180, 24, '#E5F7FF') +
      at(34, 20, 5.8, icon('tools', sky)) +
      heading(216, 82, 'Termasuk pemasangan', 'Teknisi kami datang ke rumah Anda', 50, blue, 39),
  ),
};

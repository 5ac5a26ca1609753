import { furniture } from '../../backend/pictures/furniture';
import { at, box, line, oval, shade, shape, tonesOf } from '../../backend/pictures/shapes';
import { heartFilled, icon } from './icons';

const blue = '#193E6D';
const sky = '#008ED1';
const yellow = '#f4b930';
const red = '#dd4a35';
const green = '#8dbba3';
const ground = '#E8EFF7';

export const thing = (kind: string, color: string) => furniture[kind]?.(tonesOf(color)) ?? '';

/** Illustrations are 480 x 360, on one soft ground. */
const spot = (content: string, fill = ground) =>
  shape('M60 210C40 110 130 30 240 34s200 60 190 170-90 120-190 120S76 300 60 210z', fill) +
  oval(240, 322, 150, 10, shade(fill, -0.1)) +
  content;

const phone = (screen: string) =>
  box(170, 50, 140, 268, 24, blue) + box(180, 62, 120, 244, 16, '#FFFFFF') + screen;

const check = (x: number, y: number, r = 30) =>
  oval(x, y, r, r, green) +
  line(`M${x - r * 0.42} ${y}l${r * 0.3} ${r * 0.32} ${r * 0.54}-${r * 0.62}`, '#FFFFFF', r * 0.2);

const warn = (x: number, y: number, r = 30) =>
  oval(x, y, r, r, yellow) +
  line(`M${x} ${y - r * 0.45}v${r * 0.5}M${x} ${y + r * 0.45}v0.1`, '#FFFFFF', r * 0.22);

const cross = (x: number, y: number, r = 30) =>
  oval(x, y, r, r, red) +
  line(
    `M${x - r * 0.35} ${y - r * 0.35}l${r * 0.7} ${r * 0.7}M${x + r * 0.35} ${y - r * 0.35}l-${r * 0.7} ${r * 0.7}`,
    '#FFFFFF',
    r * 0.2,
  );

const envelope =
  box(130, 110, 220, 150, 16, '#FFFFFF') +
  line('M138 122l102 84 102-84', sky, 8) +
  line('M130 250l74-62M350 250l-74-62', '#C9D9E8', 6);

const parcel = (x: number, y: number, w = 130) =>
  box(x, y, w, w * 0.8, 8, '#D9AE7C') +
  box(x + w * 0.4, y, w * 0.2, w * 0.8, 0, '#EBCFA9') +
  box(x + w * 0.1, y + w * 0.55, w * 0.22, w * 0.12, 3, '#FFFFFF');

const van =
  box(70, 150, 210, 130, 16, blue) +
  shape('M280 184h60a16 16 0 0 1 14 8l36 50a16 16 0 0 1 4 10v28H280z', sky) +
  shape('M296 200h40l30 42h-70z', '#DCEBF5') +
  box(60, 276, 340, 16, 8, '#2F3540') +
  [130, 330]
    .map((x) => oval(x, 296, 28, 28, '#2F3540') + oval(x, 296, 12, 12, '#FFFFFF'))
    .join('') +
  at(120, 176, 2.6, icon('home'));

const ticket = (fill: string, sign: string) =>
  shape(
    'M110 120h260a14 14 0 0 1 14 14v32a22 22 0 0 0 0 44v32a14 14 0 0 1-14 14H110a14 14 0 0 1-14-14v-32a22 22 0 0 0 0-44v-32a14 14 0 0 1 14-14z',
    fill,
  ) +
  line('M290 136v104', '#FFFFFF', 5) +
  at(136, 140, 4, icon(sign)) +
  line('M316 170h36M316 204h36', '#FFFFFF', 8);

const shopFront =
  box(110, 150, 260, 166, 8, '#FFFFFF') +
  [0, 1, 2, 3, 4, 5]
    .map((n) => shape(`M${100 + n * 47} 110h47v44a23 20 0 0 1-47 0z`, n % 2 ? '#FFFFFF' : blue))
    .join('') +
  box(134, 200, 110, 76, 6, '#DCEBF5') +
  box(272, 196, 66, 120, 6, sky) +
  oval(326, 258, 5, 5, '#FFFFFF') +
  at(140, 204, 0.2, thing('sofa-3', yellow));

export const scenes = {
  wishlist: spot(at(130, 70, 9.2, heartFilled(red)) + at(300, 60, 3.4, heartFilled(yellow))),
  email: spot(envelope + check(340, 250)),
  emailChanged: spot(envelope + check(340, 250, 34) + oval(150, 104, 18, 18, yellow)),
  profileWarning: spot(
    phone(
      oval(240, 130, 28, 28, sky) +
        shape('M194 220c0-34 20-52 46-52s46 18 46 52z', sky) +
        box(200, 240, 80, 12, 6, '#C9D9E8'),
    ) + warn(316, 270, 34),
  ),
  phoneChanged: spot(
    phone(line('M204 110h72M204 136h48', '#C9D9E8', 10) + box(200, 250, 80, 26, 13, sky)) +
      check(240, 196, 34),
  ),
  voucher: spot(ticket(sky, 'gift') + check(366, 250, 34)),
  address: spot(
    shape('M110 250l70-30 80 30 80-30 50 22v60l-50-20-80 30-80-30-70 30z', '#FFFFFF') +
      line('M180 222v58M260 250v60M340 222v58', '#C9D9E8', 5) +
      shape('M240 250s-66-58-66-112a66 66 0 0 1 132 0c0 54-66 112-66 112z', red) +
      oval(240, 138, 26, 26, '#FFFFFF') +
      check(346, 130, 28),
  ),
  card: spot(
    box(110, 110, 250, 156, 18, blue) +
      box(110, 142, 250, 30, 0, '#2F3540') +
      box(134, 214, 70, 14, 7, '#FFFFFF') +
      oval(312, 226, 20, 20, yellow) +
      oval(332, 226, 20, 20, red) +
      check(356, 118, 30),
  ),
  emptyCart: spot(
    line('M96 110h40l34 130h160l30-94H150', blue, 14) +
      [200, 310].map((x) => oval(x, 282, 18, 18, blue)).join('') +
      at(216, 70, 0.22, thing('plant', red)) +
      oval(350, 100, 8, 8, yellow) +
      oval(120, 70, 6, 6, sky),
  ),
  emptyOrder: spot(
    box(150, 60, 180, 240, 16, '#FFFFFF') +
      line('M180 110h120M180 146h120M180 182h70', '#C9D9E8', 12) +
      parcel(240, 210, 130),
  ),
  delivery: spot(van),
  noDelivery: spot(van + cross(110, 130, 32)),
  noInstallation: spot(at(110, 20, 0.62, thing('toolbox', sky)) + cross(350, 110, 32)),
  emptyPoints: spot(at(140, 66, 8.4, icon('coin', yellow)) + oval(340, 250, 26, 26, sky)),
  storeMissing: spot(shopFront + at(296, 40, 5, icon('store-locator', red))),
  store: spot(shopFront),
  maintenance: spot(
    at(40, 30, 0.6, thing('drill', yellow)) + at(216, 30, 0.6, thing('toolbox', red)),
  ),
  update: spot(
    phone(line('M240 240v-90M206 182l34-34 34 34', sky, 14)) +
      oval(110, 120, 12, 12, yellow) +
      oval(370, 220, 16, 16, red),
  ),
  review: spot(
    [0, 1, 2, 3, 4]
      .map((n) =>
        at(
          66 + n * 70,
          120,
          2.7,
          icon('star', yellow) +
            shape('M12 4l2.5 5.2 5.5.8-4 4 1 5.7-5-2.7-5 2.7 1-5.7-4-4 5.5-.800z', yellow),
        ),
      )
      .join('') + line('M150 240h180M190 268h100', '#FFFFFF', 14),
  ),
  offline: spot(
    line(
      'M130 190a160 160 0 0 1 220 0M166 230a108 108 0 0 1 148 0M202 268a56 56 0 0 1 76 0',
      sky,
      16,
    ) +
      oval(240, 300, 12, 12, sky) +
      line('M120 90l240 230', red, 14),
  ),
  notFound: spot(
    oval(220, 160, 84, 84, '#FFFFFF') +
      line('M136 160a84 84 0 1 0 168 0a84 84 0 1 0-168 0M282 222l74 78', blue, 18) +
      at(162, 100, 0.25, thing('armchair', yellow)),
  ),
  message: spot(envelope),
  /** A phone that has just got a code. */
  code: spot(
    phone(line('M204 110h72M204 136h48', '#C9D9E8', 10) + box(200, 250, 80, 26, 13, sky)) +
      box(128, 160, 224, 70, 20, yellow) +
      shape('M180 226h36l-30 26z', yellow) +
      [0, 1, 2, 3, 4, 5].map((n) => oval(160 + n * 32, 195, 9, 9, '#FFFFFF')).join(''),
  ),
  voucherCard:
    at(90, 120, 7, icon('gift', yellow)) +
    oval(320, 70, 44, 44, yellow) +
    oval(320, 70, 30, 30, '#FCEFCF'),
  livingRoom:
    box(0, 0, 780, 380, 0, ground) +
    box(0, 318, 780, 62, 0, '#D6E2EF') +
    at(470, 34, 0.3, thing('frame', sky)) +
    at(196, 96, 0.56, thing('sofa-3', yellow)) +
    at(60, 74, 0.6, thing('floor-lamp', red)) +
    at(486, 118, 0.5, thing('plant', green)),
};

/** The first launch: tall scenes for a phone, 720 x 720. */
const room = (content: string) =>
  oval(360, 360, 330, 330, ground) + box(60, 566, 600, 12, 6, '#C9D9E8') + content;

export const slides = {
  'intro-1': room(
    at(90, 96, 1.18, thing('sofa-3', yellow)) +
      at(-10, 180, 0.98, thing('floor-lamp', red)) +
      at(470, 330, 0.6, thing('plant', sky)) +
      at(370, 70, 0.46, thing('frame', sky)),
  ),
  'intro-2': room(
    at(100, 150, 1.32, van) +
      at(470, 60, 6, icon('store-locator', red)) +
      line('M150 190c60-60 130 20 190-30s90-60 130-40', sky, 10),
  ),
  'intro-3': room(
    at(
      60,
      210,
      1.5,
      box(70, 60, 260, 160, 18, blue) +
        at(92, 84, 0.4, wordShort()) +
        box(92, 178, 110, 14, 7, '#FFFFFF') +
        oval(292, 180, 22, 22, yellow),
    ) +
      at(430, 130, 7, icon('gift', red)) +
      at(110, 100, 5, icon('coin', yellow)),
  ),
};

function wordShort() {
  return (
    line('M6 4v56h12a28 28 0 0 0 0-56z', '#FFFFFF', 10) +
    line('M70 42a17 18 0 1 0 34 0a17 18 0 1 0-34 0', '#FFFFFF', 9)
  );
}

/** Faces for a rating from 1 to 5. */
export const face = (rating: number) => {
  const fill = [red, '#EE8A5A', yellow, '#A9C77B', green][rating - 1] ?? yellow;
  const bend = (rating - 3) * 9;
  return (
    oval(60, 60, 54, 54, fill) +
    oval(42, 50, 6, 7, blue) +
    oval(78, 50, 6, 7, blue) +
    line(`M38 ${80 - bend / 2}q22 ${bend * 1.6} 44 0`, blue, 6)
  );
};

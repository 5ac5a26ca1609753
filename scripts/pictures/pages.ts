import { at, box, line, oval, shade, shape, words } from '../../backend/pictures/shapes';
import { brandLetter, wordmark } from './letters';
import { background, blue, faint, green, red, sky, white, yellow } from './palette';
import { pin } from './scenes';
import { coin, confetti, giftBox, phone, code as squareCode, standing, thing, van } from './things';

/** Pictures that fill a page: 480 x 480. */
export const pages = {
  maintenance:
    at(
      43,
      0,
      0.82,
      oval(240, 236, 206, 206, background) +
        oval(240, 418, 170, 11, shade(background, -0.1)) +
        box(110, 216, 260, 200, 10, white) +
        line('M84 232L240 104l156 128', blue, 26) +
        box(140, 272, 64, 64, 8, '#DCEBF5') +
        box(230, 272, 74, 144, 8, sky) +
        oval(290, 346, 5, 5, white) +
        line('M330 130v280M392 130v280M330 180h62M330 240h62M330 300h62M330 360h62', yellow, 12) +
        standing('toolbox', red, 120, 430, 0.42),
    ) +
    words(240, 424, 'Toko sedang kami rapikan', {
      size: 28,
      fill: blue,
      weight: 800,
      anchor: 'middle',
    }) +
    words(240, 460, 'Silakan kembali sebentar lagi', {
      size: 20,
      fill: '#757886',
      anchor: 'middle',
    }),
  update:
    oval(240, 236, 206, 206, background) +
    oval(240, 418, 130, 11, shade(background, -0.1)) +
    at(
      -72,
      26,
      1.3,
      phone(
        box(196, 88, 88, 88, 20, blue) +
          at(207, 96, 0.066, brandLetter(white, yellow)) +
          box(196, 206, 88, 12, 6, faint) +
          box(196, 206, 60, 12, 6, sky) +
          box(206, 252, 68, 26, 13, sky),
      ),
    ) +
    oval(346, 150, 46, 46, white) +
    oval(346, 150, 38, 38, green) +
    line('M346 170v-38M330 146l16-16 16 16', white, 9) +
    confetti([
      [90, 190],
      [110, 130],
      [400, 240],
      [380, 320],
      [84, 290],
    ]),
};

/** A slide of the first launch: 720 x 480. The screen behind it is dark. */
const launch = (content: string) =>
  box(0, 0, 720, 480, 60, background) +
  oval(360, 250, 270, 190, '#DCE7F3') +
  box(40, 428, 640, 10, 5, shade(background, -0.1)) +
  content;

export const slides = {
  'intro-1': launch(
    at(500, 40, 0.34, thing('frame', sky)) +
      at(404, 70, 0.25, thing('frame', red)) +
      standing('sofa-3', yellow, 340, 436, 0.84) +
      standing('floor-lamp', red, 128, 436, 0.92) +
      standing('plant', green, 592, 436, 0.58),
  ),
  'intro-2': launch(
    line('M150 140c60-70 130 20 190-30s100-50 200-14', sky, 8) +
      oval(150, 140, 14, 14, blue) +
      at(480, 2, 5.6, pin) +
      at(50, 74, 1.12, van) +
      standing('armchair', yellow, 584, 436, 0.62),
  ),
  'intro-3': launch(
    at(
      200,
      26,
      1.28,
      phone(
        box(190, 84, 100, 66, 10, blue) +
          at(198, 92, 0.16, wordmark(white, yellow)) +
          box(198, 130, 44, 7, 3.5, white) +
          oval(274, 132, 8, 8, yellow) +
          squareCode(204, 172, 72),
      ),
    ) +
      giftBox(140, 250, 1.62) +
      coin(300, 140, 46) +
      coin(216, 96, 28) +
      coin(160, 176, 20),
  ),
};

/** The background of these slides: the brand's blue, with a rounded lower edge, 1084 x 880. */
export const slidesBackground =
  shape('M0 0h1084v640c-160 150-360 210-542 210S160 790 0 640z', blue) +
  shape('M0 0h1084v560c-160 150-360 210-542 210S160 710 0 560z', '#204B82') +
  oval(930, 140, 170, 170, '#28578F') +
  oval(90, 380, 110, 110, '#28578F');

/** Fills the screen while the app is updated: 390 x 844. The lower third is free for text. */
export const renewal =
  box(0, 0, 390, 844, 0, '#204B82') +
  oval(330, 120, 110, 110, '#28578F') +
  oval(30, 330, 74, 74, '#28578F') +
  box(0, 588, 390, 256, 0, blue) +
  at(95, 200, 0.6, wordmark(white, yellow)) +
  at(232, 330, 0.2, thing('frame', sky)) +
  standing('sofa-3', yellow, 200, 600, 0.48) +
  standing('floor-lamp', red, 62, 600, 0.56) +
  standing('plant', green, 344, 600, 0.34);

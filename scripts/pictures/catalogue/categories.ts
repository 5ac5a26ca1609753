import { at, words } from '../../../backend/pictures/shapes';
import { type Pictures, wide } from '../frames';
import { icon } from '../icons';
import { white } from '../palette';
import { standing } from '../things';

/** One thing on a category's tile; the screen gives the tile its colour. */
const tile = (content: string) => wide(120, 120, content, 126);
const furniture = (kind: string, scale: number, floor = 112, color = white) =>
  tile(standing(kind, color, 60, floor, scale));
const drawn = (name: string) => tile(at(12, 12, 4, icon(name)));

export const categories: Pictures = {
  furnitur: furniture('sofa-2', 0.36, 100),
  dekorasi: furniture('plant', 0.32),
  'perlengkapan-dapur': furniture('pot', 0.36, 104),
  'kamar-mandi-dan-kebersihan': furniture('towels', 0.42, 106),
  'tempat-penyimpanan': furniture('drawers', 0.33, 110),
  'matrass-dan-linen': furniture('bed', 0.29, 98),
  elektronik: furniture('fan', 0.29),
  commercial: furniture('office-chair', 0.32),
  wearable: drawn('watch'),
  service: drawn('tools'),
  'category-cnc': furniture('vacuum', 0.29, 110),
  'category-QPM': furniture('wardrobe', 0.32, 112),
  'domvela-electronic': furniture('blender', 0.3, 110),
  'voucher-deals': drawn('ticket'),
  'klom-logo': tile(
    words(60, 72, 'KLOM', { size: 34, fill: white, weight: 800, anchor: 'middle' }),
  ),
};

import type { ImageSourcePropType } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { colors } from '@/theme';

interface Tile {
  urlImage: ImageSourcePropType;
  background: string;
}

const tile = (urlImage: ImageSourcePropType, background: string): Tile => ({
  urlImage,
  background,
});

const { red, navyBlue, green, yellow } = colors;

const tiles: Record<string, Tile> = {
  furnitur: tile(require('@/assets/images/domvela/furnitur.webp'), red),
  dekorasi: tile(require('@/assets/images/domvela/dekorasi.webp'), navyBlue),
  'perlengkapan-dapur': tile(require('@/assets/images/domvela/perlengkapan-dapur.webp'), green),
  'kamar-mandi-kebersihan': tile(
    require('@/assets/images/domvela/kamar-mandi-dan-kebersihan.webp'),
    green,
  ),
  'tempat-penyimpanan': tile(require('@/assets/images/domvela/tempat-penyimpanan.webp'), yellow),
  'clean-and-care': tile(require('@/assets/images/domvela/category-cnc.webp'), '#66A9D1'),
  'custom-furniture': tile(require('@/assets/images/domvela/category-QPM.webp'), '#FFC661'),
  klom: tile(require('@/assets/images/domvela/klom-logo.webp'), '#006E63'),
  'domvela-electronics': tile(
    require('@/assets/images/domvela/domvela-electronic.webp'),
    '#DD4A35',
  ),
  'voucher-deals': tile(require('@/assets/images/domvela/voucher-deals.webp'), red),
  'matrass-linen': tile(require('@/assets/images/domvela/matrass-dan-linen.webp'), navyBlue),
  komersial: tile(require('@/assets/images/domvela/commercial.webp'), red),
  electronic: tile(require('@/assets/images/domvela/elektronik.webp'), yellow),
  wearables: tile(require('@/assets/images/domvela/wearable.webp'), navyBlue),
  service: tile(require('@/assets/images/domvela/service.webp'), green),
};

const fallbackTile = tile(require('@/assets/images/noimage.webp'), red);

/** The picture and background for a key without its ".html". */
export const getImage = (key: string): Tile => entryOf(tiles, key) ?? fallbackTile;

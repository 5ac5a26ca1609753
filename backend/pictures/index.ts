import { banner, slide, voucher } from './banner';
import { banners } from './banners';
import { furniture } from './furniture';
import { withLetters } from './letters';
import { drawLook, LOOK, looks } from './looks';
import {
  atHome,
  badge,
  closeUp,
  deliveryVan,
  memberCard,
  noPicture,
  onBackground,
  tile,
} from './scenes';

interface Size {
  width?: number;
  height?: number;
}

interface Picture {
  width: number;
  height: number;
  content: string;
}

const square = (content: string): Picture => ({ width: 480, height: 480, content });

const views = [onBackground, atHome, closeUp];

/** Picks an entry for a name that has none of its own. The same name always gets the same entry. */
const pick = <Entry>(name: string, entries: Entry[]): Entry | undefined =>
  entries[[...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % entries.length];

const capital = (letter: string) => letter.toUpperCase();

const signs = ['#193E6D', '#008ED1', '#dd4a35', '#5E8E74', '#7493AA', '#C98A1B'];

/**
 * The shop's pictures, drawn by path:
 * - /v1/produk/<thing>/<colour>-<design><view>.webp: a product in its design (a, b, c), in three
 *   views
 * - /v1/kategori/<thing>/<colour>.webp: a tile for a category
 * - /v1/banner/<name>-<width>x<height>.webp: a banner; any folder may hold one
 * - /v1/slider/<name>-<width>x<height>.webp: the same with room for the arrows of a slider
 * - /v1/voucher/<name>-<width>x<height>.webp: the same as a voucher
 * - /v1/beranda/<name>-<width>x<height>.webp: the same as a slide of the home page
 * - /v1/ruangan/<name>.webp: a furnished room
 * - /v1/payment/<name>.png, /v1/carrier/<name>.png: a sign with that name
 * - /v1/brand/<name>.png: the same as a square
 * - /v1/membership/<name>.webp: a member's card
 */
function find(path: string): Picture {
  const [, folder = '', name = '', suffix = ''] =
    /^\/+v1\/([\w-]+)\/([^/.]+)(?:\/([^.]+))?/.exec(path) ?? [];
  const color = `#${/^[0-9a-f]{6}/i.exec(suffix)?.[0] ?? '7493AA'}`;
  if (folder === 'produk' && furniture[name]) {
    const [, design = 'a', view = '1'] = /-([a-c]?)(\d)$/.exec(suffix) ?? [];
    const look = views[Number(view) - 1] ?? onBackground;
    return square(look(name, color, Math.max('abc'.indexOf(design), 0)));
  }
  if (folder === 'kategori' && furniture[name]) return square(tile(name, color, '#EAEFF4'));
  const look = folder === 'ruangan' && looks[name];
  if (look) return { ...LOOK, content: drawLook(look) };
  if (name.startsWith('free-delivery')) return square(deliveryVan);
  const label = name
    .split(/[-_]/)
    .map((word) => (word.length < 4 ? word.toUpperCase() : word.replace(/^./, capital)))
    .join(' ');
  if (folder === 'membership') return square(memberCard(label, '#193E6D'));
  if (['payment', 'carrier', 'courier', 'brand'].includes(folder)) {
    const height = folder === 'brand' ? 240 : 120;
    return { width: 240, height, content: badge(label, pick(name, signs) ?? '#193E6D', height) };
  }
  if (!folder || folder === 'no-image') return square(noPicture);
  const [sizedName, title = name, width = '1280', height = '640'] =
    /^(.*?)-(\d+)x(\d+)$/.exec(name) ?? [];
  const content = banners[title] ?? (sizedName && pick(title, Object.values(banners)));
  if (!content) return square(noPicture);
  const size = { width: Number(width), height: Number(height) };
  if (folder === 'beranda') return { ...size, content: slide(content, size.width, size.height) };
  if (folder === 'voucher') return { ...size, content: voucher(content, size.width, size.height) };
  const margin = folder === 'slider' ? 0.1 : undefined;
  return { ...size, content: banner(content, size.width, size.height, margin) };
}

/** Any picture of the shop as SVG. If `size` has only a width or a height, the other follows. */
export function drawPicture(path: string, size: Size): string {
  const { width, height, content } = find(path);
  const shownWidth = Math.round(size.width ?? ((size.height ?? height) * width) / height);
  const shownHeight = Math.round(size.height ?? (shownWidth * height) / width);
  const sizeAttributes = `width="${shownWidth}" height="${shownHeight}"`;
  const drawing = `<svg ${sizeAttributes} viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice">${withLetters(content)}</svg>`;
  // Lets the app stretch this picture as it would stretch a photo.
  return `<svg xmlns="http://www.w3.org/2000/svg" ${sizeAttributes} viewBox="0 0 ${shownWidth} ${shownHeight}" preserveAspectRatio="none">${drawing}</svg>`;
}

import type { CategoryNode } from '@/types/category';
import { pathTo } from './categories';

/** The top entries of the app's menu, under the keys that the app has pictures for. */
const entries = [
  ['furnitur', 'Furnitur', 'furniture'],
  ['matrass-linen', 'Kasur & Linen', 'furniture/kamar-tidur'],
  ['dekorasi', 'Dekorasi & Lampu', 'dekorasi'],
  ['perlengkapan-dapur', 'Perlengkapan Dapur', 'dapur'],
  ['tempat-penyimpanan', 'Tempat Penyimpanan', 'penyimpanan'],
  ['electronic', 'Elektronik', 'elektronik'],
  ['komersial', 'Ruang Kerja', 'furniture/ruang-kerja'],
] as const;

export const menu: CategoryNode[] = entries.flatMap(([key, name, source]) => {
  const node = pathTo(`${source}.html`).at(-1);
  return node ? { ...node, name, url_key: `${key}.html` } : [];
});

const sources = new Map<string, string>(entries.map(([key, , source]) => [key, source]));

/** The url key of the category that a menu entry opens. Any other key is returned unchanged. */
export const sourceOfMenu = (key: string): string => sources.get(key) ?? key;

import type { Kind } from './kinds';

/** What the products of a series have in common. */
export const series = {
  Alva: 'Seri Alva memadukan garis lembut dengan warna yang tenang.',
  Bromo: 'Seri Bromo kokoh dan sederhana, dibuat untuk dipakai setiap hari.',
  Cendana: 'Seri Cendana bernuansa hangat dengan sentuhan alami.',
  Dara: 'Seri Dara ringkas dan ringan, pas untuk apartemen.',
  Elok: 'Seri Elok tampil rapi dengan detail yang halus.',
  Fajar: 'Seri Fajar hadir dengan warna cerah yang menghidupkan rumah.',
} as const;

export type Series = keyof typeof series;

function careOf({ material, weight }: Kind): string {
  if (/kain|katun|poliester|serat|bulu|busa/i.test(material))
    return weight < 3
      ? 'Cuci dengan air dingin dan jemur di tempat teduh.'
      : 'Sedot debunya seminggu sekali dan segera lap noda dengan kain lembap.';
  if (/kayu|rotan/i.test(material))
    return 'Lap dengan kain kering dan jauhkan dari sinar matahari langsung.';
  return 'Lap dengan kain lembap, lalu keringkan.';
}

/** "Kabinet TV" → "kabinet TV" */
const inSentence = (name: string): string =>
  name.replace(/\b[A-Z](?![A-Z])/g, (letter) => letter.toLowerCase());

const list = (lines: string[]) => `<ul>${lines.map((line) => `<li>${line}</li>`).join('')}</ul>`;

export const specificationOf = ({ material, weight, measures }: Kind): string =>
  list([
    `Material: ${material}`,
    `Ukuran: ${measures.join(' x ')} cm`,
    `Berat: ${String(weight).replace('.', ',')} kg`,
  ]);

export const descriptionOf = (kind: Kind, name: string, seriesName: Series): string =>
  `<p><strong>${name}</strong></p><p>${kind.use} ${series[seriesName]}</p>${list([
    kind.material,
    ...(kind.sizes ? [`Tersedia dalam ukuran ${kind.sizes.join(', ')}`] : []),
    ...(kind.weight > 12 && kind.material.startsWith('Kayu')
      ? ['Dikirim dalam kemasan datar dengan panduan merakit']
      : []),
    `Isi paket: 1 ${inSentence(kind.noun)}`,
  ])}<p><strong>Perawatan</strong></p><p>${careOf(kind)}</p>`;

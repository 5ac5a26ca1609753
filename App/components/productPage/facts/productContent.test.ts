import AppConfig from '@/config/AppConfig';
import type { Product, ProductVariant } from '@/types/product';
import { galleryOf } from '../gallery/galleryEntries';
import { productLink } from '../gallery/shareProduct';
import { embeddedVideo, videoIdOf } from '../gallery/videos';
import { factsOf, furtherLines } from './specification';

test.each([
  ['https://www.youtube.com/watch?t=3&v=aB_c-1&list=x', 'aB_c-1'],
  ['https://youtu.be/aB_c-1?si=xyz', 'aB_c-1'],
  ['https://www.youtube.com/embed/aB_c-1?start=3', 'aB_c-1'],
  ['https://youtu.be/a"onload="x', undefined],
  ['', undefined],
  [undefined, undefined],
])('the video of %s is %s', (address, id) => {
  expect(videoIdOf(address)).toBe(id);
});

test('frames of other sites in a description are not played', () => {
  expect(embeddedVideo('https://contoh.example/embed/abc')).toBeUndefined();
  expect(embeddedVideo('https://www.youtube.com/embed/abc')).toBe('abc');
});

describe('the gallery', () => {
  const variant = (sku: string, ...images: string[]): ProductVariant => ({
    sku,
    prices: [],
    images: images.map((image_url) => ({ image_url })),
    videos: [{ video_url: 'https://youtu.be/sendiri' }, { video_url: '' }],
  });
  const [red, blue] = [variant('1', '/merah.webp', 'null'), variant('2', '/biru.webp')];
  const product = { variants: [red, blue] } as Product;
  const cardParams = { images: [{ image_url: '/a' }, { image_url: '/b' }], video: [] };

  test('shows the pictures from the card only while the card’s own variant is chosen', () => {
    expect(galleryOf(red, product, cardParams)).toEqual({ pictures: ['/a', '/b'], videos: [] });
    expect(galleryOf(blue, product, cardParams)).toEqual({
      pictures: ['/biru.webp'],
      videos: ['sendiri'],
    });
    const card = { ...cardParams, itemData: { variants: [blue] } };
    expect(galleryOf(blue, product, card).pictures).toEqual(['/a', '/b']);
    expect(galleryOf(red, product, card).pictures).toEqual(['/merah.webp', undefined]);
  });

  test('shows the variant’s own pictures if the card has only one: each once, with a gap for a missing one', () => {
    const [singleImage] = cardParams.images;
    expect(galleryOf(red, product, { images: singleImage && [singleImage] })).toEqual({
      pictures: ['/merah.webp', undefined],
      videos: ['sendiri'],
    });
  });
});

test('a shared link leads into the app and carries its origin encoded', () => {
  expect(productLink('sofa.html', 'A&1')).toBe(
    `https://${AppConfig.domvelaLinkHost}/?link=${AppConfig.baseURL}domvela/pdp/sofa.html` +
      '%3Fitm_source%3Dsharing%2Bbutton%26itm_campaign%3DWhatsapp%26itm_term%3DA%261',
  );
});

test('the facts of a product leave out what is missing or says nothing', () => {
  const variant = { sku: '1', attributes: [{ attribute_id: 195 }] };
  const product = {
    weight: 1.5,
    product_length: 80,
    product_width: 60,
    product_height: 0,
    warranty: { warranty_unit: '1 Tahun', warranty_part: 'No period', warranty_services: '' },
  };
  const rows = (...values: Parameters<typeof factsOf>) =>
    factsOf(...values).map(({ label, value }) => `${label}: ${value}`);
  expect(rows(product, variant)).toEqual([
    'SKU: 1',
    'Warna: -',
    'Berat: 1,5 kg',
    'Warranty Unit: 1 Tahun',
  ]);
  expect(rows({ weight: 5, warranty_services: '2 Tahun' }, { sku: '2' }, true)).toEqual([
    'SKU: 2',
    'Warranty Service: 2 Tahun',
  ]);
});

test('further properties are listed in the shopper’s language, except empty ones', () => {
  const attribute = (attribute_id: number, attribute_type: string, attribute_value?: string) => ({
    attribute_id,
    attribute_label: `A${attribute_id}`,
    attribute_type,
    attribute_value,
  });
  expect(
    furtherLines({
      additional_attributes: ['Buatan lokal'],
      attributes: [
        attribute(397, 'boolean', 'true'),
        attribute(398, 'boolean', 'false'),
        attribute(399, 'bolean', '1'),
        {
          ...attribute(400, 'short_text', '20'),
          attribute_unit_option: { unit_option_value: 'cm' },
        },
        attribute(401, 'short_text', '0'),
        attribute(402, 'short_text', ' - '),
        attribute(403, 'boolean'),
        attribute(405, 'boolean', ''),
        attribute(404, 'select', 'x'),
      ],
    }),
  ).toBe('<li>Buatan lokal</li><li>A398 : tidak</li><li>A399 : ya</li><li>A400: 20 cm</li>');
});

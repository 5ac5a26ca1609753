import type { ShopTheLook } from '@/types/content';
import { products, toListItem } from '../catalogue';
import { LOOK, looks, middleOf, type Thing } from '../pictures/looks';
import { pictureAt } from './pictures';

/** The furnished rooms in whose pictures shoppers can tap a product. */
const rooms = {
  'ruang-kerja': 'Ruang Kerja',
  'ruang-makan': 'Ruang Makan',
  'ruang-tamu': 'Ruang Tamu',
  'kamar-tidur': 'Kamar Tidur',
};

/** The picture of a furnished room. */
export const roomAt = (origin: string, name: string) =>
  pictureAt(origin)(`/v1/ruangan/${name}.webp`);

const productAt = ({ kind, color, design }: Thing) =>
  products.find(({ variants }) =>
    variants[0]?.images?.[0]?.image_url?.includes(`/${kind}/${color}-${design}`),
  );

const percent = (part: number, whole: number) => Math.round((part / whole) * 1000) / 10;

/** Pictures of furnished rooms, with a point on each thing that the shop sells. */
export const shopTheLook = (origin: string): ShopTheLook[] =>
  Object.entries(rooms).map(([key, title]) => ({
    title,
    image: roomAt(origin, key),
    points: (looks[key]?.things ?? []).flatMap((thing, index, things) => {
      const product = productAt(thing);
      const isTwin = things.findIndex(({ kind }) => kind === thing.kind) !== index;
      if (!product || isTwin) return [];
      return {
        x: percent(thing.x, LOOK.width),
        y: percent(middleOf(thing), LOOK.height),
        product: toListItem(product),
      };
    }),
  }));

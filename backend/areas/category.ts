import type { Answers } from '../answer';
import { menu, pathToLeaf } from '../catalogue';

const favourites = ['sofa', 'kasur', 'lampu', 'meja-makan', 'lemari', 'karpet', 'kursi-kantor'];

export const categoryAnswers = {
  getCategoryTree: () => menu,
  getFavoriteCategory: () => favourites.flatMap((leaf) => pathToLeaf(leaf).at(-1) ?? []),
  getCategoryPravo: ({ values: [{ url_key }] }) => ({
    name: 'Pravo',
    url_key,
    category_id: '9900',
    children: [],
  }),
} satisfies Answers;

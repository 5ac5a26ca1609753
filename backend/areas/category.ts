import type { Answers } from '../answer';
import { categoryTree, menu } from '../catalogue';

export const categoryAnswers = {
  getCategoryTree: () => menu,
  getFavoriteCategory: () => categoryTree.slice(0, 4),
  getCategoryPravo: ({ values: [{ url_key }] }) => ({
    name: 'Pravo',
    url_key,
    category_id: '9900',
    children: [],
  }),
} satisfies Answers;

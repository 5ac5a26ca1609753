import type { Answers } from '../answer';
import { categoryTree } from '../catalogue';

export const categoryAnswers: Answers = {
  getCategoryTree: () => categoryTree,
  getFavoriteCategory: () => categoryTree.slice(0, 4),
  getCategoryPravo: ({ values: [{ url_key }] }) => ({
    name: 'Pravo',
    url_key,
    category_id: '9900',
    children: [],
  }),
};

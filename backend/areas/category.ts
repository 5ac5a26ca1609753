import type { Answers } from '../answer';
import { categoryTree } from '../catalogue';

export const categoryAnswers: Answers = {
  getCategoryTree: () => categoryTree,
  getFavoriteCategory: () => categoryTree.slice(0, 4),
};

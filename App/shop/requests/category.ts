import { get, post } from '@/http/define';
import { CategoryData, CategoryNode, type PravoCategoryQuery } from '@/types/category';
import { list } from '@/types/readers';

export const category = {
  getCategoryTree: get(() => list(CategoryNode))('/category/tree'),
  getFavoriteCategory: get(() => list(CategoryNode))('/category/favorite'),
  getCategoryPravo: post(() => CategoryData)<[query: PravoCategoryQuery]>('/category/brand'),
};

import type {
  CategoryData,
  CategoryNode,
  CategoryRecommendation,
  PravoCategoryQuery,
} from '@/types/category';
import { createSlice, none } from './slice';

const requested = { fetching: true, errors: null };
const failed = (_: unknown, { errors }: { errors: string }) => ({ fetching: false, errors });

const category = createSlice(
  {
    /** Shared by the tree, the favourites and the brand page. */
    fetching: false,
    payload: null as CategoryNode[] | null,
    data: null as CategoryData | null,
    categoryRecommendation: null as CategoryRecommendation[] | null,
    favoriteCategory: null as unknown,
    errors: null as string | null,
    success: false,
  },
  (define) => ({
    categoryTreeRequest: define(none, requested),
    categoryTreeSuccess: define(
      (payload: CategoryNode[]) => ({ payload }),
      (_, { payload }) => ({ fetching: false, payload, errors: null }),
    ),
    categoryTreeFailure: define((errors: string) => ({ errors }), failed),

    favoriteCategoryRequest: define(none, requested),
    favoriteCategorySuccess: define(
      (data: unknown) => ({ data }),
      (_, { data }) => ({ fetching: false, favoriteCategory: data, errors: null }),
    ),
    favoriteCategoryFailure: define((errors: string) => ({ errors }), failed),

    setCategoryRecommendation: define(
      (data: CategoryRecommendation[]) => ({ data }),
      (_, { data }) => ({ fetching: false, categoryRecommendation: data, errors: null }),
    ),

    categoryPravoRequest: define((data: PravoCategoryQuery) => ({ data }), {
      ...requested,
      success: false,
    }),
    categoryPravoSuccess: define(
      (data: CategoryData) => ({ data }),
      (_, { data }) => ({ fetching: false, data, errors: null, success: true }),
    ),
    categoryPravoFailure: define(
      (errors: string) => ({ errors }),
      (_, { errors }) => ({ fetching: false, errors, success: false }),
    ),
  }),
);

export const { INITIAL_STATE, reducer, types: CategoryTypes } = category;
export default category.creators;

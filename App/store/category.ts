import type {
  CategoryData,
  CategoryNode,
  CategoryRecommendation,
  PravoCategoryQuery,
} from '@/types/category';
import { noFields, storeRecord, withData, withPayload } from './storeRecord';

const fetchingState = { fetching: true, errors: null };

const category = storeRecord(
  {
    /** Shared by the tree, the favourites and the brand page. */
    fetching: false,
    payload: null as CategoryNode[] | null,
    data: null as CategoryData | null,
    categoryRecommendation: null as CategoryRecommendation[] | null,
    favoriteCategory: null as CategoryNode[] | null,
    errors: null as string | null,
    success: false,
  },
  (define) => ({
    categoryTreeRequest: define(noFields, fetchingState),
    categoryTreeSuccess: define(withPayload<CategoryNode[]>, (_, { payload }) => ({
      fetching: false,
      payload,
      errors: null,
    })),
    // A failed tree is empty, not null: other requests clear `errors`, which would look like
    // loading.
    categoryTreeFailure: define(
      (errors: string) => ({ errors }),
      ({ payload }, { errors }) => ({ fetching: false, errors, payload: payload ?? [] }),
    ),

    favoriteCategoryRequest: define(noFields, fetchingState),
    favoriteCategorySuccess: define(withData<CategoryNode[]>, (_, { data }) => ({
      fetching: false,
      favoriteCategory: data,
      errors: null,
    })),
    favoriteCategoryFailure: define(
      (errors: string) => ({ errors }),
      ({ favoriteCategory }, { errors }) => ({
        fetching: false,
        errors,
        favoriteCategory: favoriteCategory ?? [],
      }),
    ),

    categoryPravoRequest: define(withData<PravoCategoryQuery>, {
      ...fetchingState,
      success: false,
    }),
    categoryPravoSuccess: define(withData<CategoryData>, (_, { data }) => ({
      fetching: false,
      data,
      errors: null,
      success: true,
    })),
    categoryPravoFailure: define(
      (errors: string) => ({ errors }),
      (_, { errors }) => ({ fetching: false, errors, success: false }),
    ),

    // Offered to code added by a build: the app itself uses none of these.
    setCategoryRecommendation: define(withData<CategoryRecommendation[]>, (_, { data }) => ({
      fetching: false,
      categoryRecommendation: data,
      errors: null,
    })),
  }),
);

export const { INITIAL_STATE, reducer, types: CategoryTypes } = category;
export default category.creators;

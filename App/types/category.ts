import { type Id, id, later, list, maybe, type Read, type Reader, record, text } from './readers';

export interface CategoryNode {
  name: string;
  url_key: string;
  category_id: Id;
  image?: string;
  children: CategoryNode[];
  /** The landing page of a brand or service. */
  dir?: string;
}

/** The record contains itself, so TypeScript cannot infer its type. */
export const CategoryNode: Reader<CategoryNode> = record({
  name: text,
  url_key: text,
  category_id: id,
  image: maybe(text),
  children: later(() => list(CategoryNode)),
  dir: maybe(text),
});

/** What the landing page of a brand shows. */
export const CategoryData = record({
  name: maybe(text),
  url_key: maybe(text),
  category_id: maybe(id),
  children: maybe(list(CategoryNode)),
});
export type CategoryData = Read<typeof CategoryData>;

export const CategoryRecommendation = record({
  customFields: record({
    c_category_url: text,
  }),
  /** Names joined by ">". */
  categoryPath: text,
  imageUrl: text,
  productId: maybe(id),
});
export type CategoryRecommendation = Read<typeof CategoryRecommendation>;

export interface PravoCategoryQuery {
  company_code: string;
  url_key: string;
}

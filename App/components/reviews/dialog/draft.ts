import type { ReviewTag, ReviewTask } from '@/types/review';

/** The content of the review form, except the photos, which are in the store. */
export interface Draft {
  /** 0 while no star is chosen. */
  rating: number;
  /** The tags are those of the former review, and can't be changed until the stars are. */
  isFormer: boolean;
  tags: ReviewTag[];
  description: string;
  /** Stars for the store's service. */
  service: number;
}

/** Tags of type 1 are complaints, those of type 2 praise. */
export const tagTypeOf = (rating: number): 1 | 2 => (rating < 3 ? 1 : 2);

/** A review that can be read, but no longer be changed. */
export const isReadOnly = ({ product, reviewed }: Pick<ReviewTask, 'product' | 'reviewed'>) =>
  reviewed === 1 && product.is_editable === 0;

export const draftOf = ({ product, service, rating }: ReviewTask): Draft => ({
  rating: rating || product.rating,
  isFormer: product.review_tags.length > 0,
  tags: product.review_tags,
  description: product.description,
  service: service?.rating ?? 0,
});

export function withRating(draft: Draft, rating: number): Draft {
  if (rating === draft.rating) return draft;
  const isOtherType = tagTypeOf(rating) !== tagTypeOf(draft.rating);
  return { ...draft, rating, isFormer: false, tags: isOtherType ? [] : draft.tags };
}

export const tagKey = ({ review_tag_id, tag_description }: ReviewTag) =>
  review_tag_id ?? tag_description;

/** The tags of a former review may lack their ids. */
const isSame = (one: ReviewTag) => (other: ReviewTag) =>
  one.tag_description === other.tag_description || tagKey(one) === tagKey(other);

export const hasTag = ({ tags }: Draft, tag: ReviewTag) => tags.some(isSame(tag));

export const withTagToggled = (draft: Draft, tag: ReviewTag): Draft => ({
  ...draft,
  tags: hasTag(draft, tag)
    ? draft.tags.filter((other) => !isSame(tag)(other))
    : [...draft.tags, tag],
});

interface PhotoWork {
  isUploading: boolean;
  isDeleting: boolean;
}

/** Why a review can't be sent yet; else empty. */
export function obstacle({ rating }: Draft, { isUploading, isDeleting }: PhotoWork): string {
  if (!rating) return 'Pilih jumlah bintang untuk produk ini.';
  if (isUploading) return 'Tunggu hingga foto selesai diunggah.';
  return isDeleting ? 'Tunggu hingga foto selesai dihapus.' : '';
}

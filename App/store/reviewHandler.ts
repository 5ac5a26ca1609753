import type { SelectedProduct } from '@/types/review';
import { createSlice, none } from './slice';

const reviewHandler = createSlice(
  {
    /** The addresses of the photos in the review form, three at most. */
    images: [] as string[],
    uploadImage: false,
    uploadImageError: null as string | null,
    deleteImage: false,
    error: null as string | null,
    selectedProduct: null as SelectedProduct | null,
    /** While it is set, the home page reminds the shopper of the review. */
    reviewModalData: null as Record<string, unknown> | null,
  },
  (define) => ({
    /** `image` is the photo as base64. */
    reviewUploadImageRequest: define((data: { image: string }) => ({ data }), {
      uploadImage: true,
      uploadImageError: null,
    }),
    reviewUploadImageSuccess: define(
      (imageData: { imageUrl: string }) => ({ imageData }),
      ({ images }, { imageData }) => ({ images: [...images, imageData.imageUrl] }),
    ),
    reviewUploadImageFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ uploadImage: false, uploadImageError: err }),
    ),
    stopUploadImageLoading: define(none, { uploadImage: false }),
    /** Reads a photo of the phone and uploads it. */
    createBase64ImageRequest: define((data: { uri: string }) => ({ data })),

    deleteImageRequest: define((index: number) => ({ index }), { deleteImage: true }),
    deleteImageSuccess: define(
      (data: { images: string[] }) => ({ data }),
      (_, { data }) => ({ deleteImage: false, images: data.images }),
    ),
    deleteImageFailure: define(
      (error: string) => ({ error }),
      (_, { error }) => ({ deleteImage: false, error }),
    ),
    reviewPreviousImages: define(
      (data: string[]) => ({ data }),
      ({ images }, { data }) => ({ images: [...images, ...data] }),
    ),

    saveSelectedProduct: define(
      (data: SelectedProduct) => ({ data }),
      (_, { data }) => ({ selectedProduct: data }),
    ),
    insertReviewModalData: define(
      (data: Record<string, unknown>) => ({ data }),
      (_, { data }) => ({ reviewModalData: data }),
    ),
    resetReviewModalData: define(none, { reviewModalData: null }),
    initStates: define(none, {
      images: [],
      deleteImage: false,
      error: null,
      selectedProduct: null,
    }),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: ReviewHandlerTypes } = reviewHandler;
export default reviewHandler.creators;

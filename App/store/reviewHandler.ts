import type { ReviewTask, SelectedProduct } from '@/types/review';
import { noFields, storeRecord, withData, withErr } from './storeRecord';

const reviewHandler = storeRecord(
  {
    /** The addresses of the photos in the review form, three at most. */
    images: [] as string[],
    uploadImage: false,
    uploadImageError: null as string | null,
    deleteImage: false,
    error: null as string | null,
    selectedProduct: null as SelectedProduct | null,
    /** While it is set, the home page opens the review dialog each time it comes to the front. */
    reviewModalData: null as ReviewTask | null,
  },
  (define) => ({
    /** `image` is the photo as base64. */
    reviewUploadImageRequest: define(withData<{ image: string }>, {
      uploadImage: true,
      uploadImageError: null,
    }),
    reviewUploadImageSuccess: define(
      (imageData: { imageUrl: string }) => ({ imageData }),
      ({ images }, { imageData }) => ({ images: [...images, imageData.imageUrl] }),
    ),
    reviewUploadImageFailure: define(withErr, (_, { err }) => ({
      uploadImage: false,
      uploadImageError: err,
    })),
    stopUploadImageLoading: define(noFields, { uploadImage: false }),

    deleteImageRequest: define((index: number) => ({ index }), {
      deleteImage: true,
      error: null,
    }),
    deleteImageSuccess: define(withData<{ images: string[] }>, (_, { data }) => ({
      deleteImage: false,
      images: data.images,
    })),
    deleteImageFailure: define(
      (error: string) => ({ error }),
      (_, { error }) => ({ deleteImage: false, error }),
    ),
    reviewPreviousImages: define(withData<string[]>, ({ images }, { data }) => ({
      images: [...images, ...data],
    })),

    insertReviewModalData: define(withData<ReviewTask>, (_, { data }) => ({
      reviewModalData: data,
    })),
    resetReviewModalData: define(noFields, { reviewModalData: null }),
    initStates: define(noFields, {
      images: [],
      deleteImage: false,
      error: null,
      selectedProduct: null,
    }),

    // Offered to code added by a build: the app itself uses none of these.
    /** Reads a photo of the phone and uploads it. */
    createBase64ImageRequest: define(withData<{ uri: string }>),
    saveSelectedProduct: define(withData<SelectedProduct>, (_, { data }) => ({
      selectedProduct: data,
    })),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: ReviewHandlerTypes } = reviewHandler;
export default reviewHandler.creators;

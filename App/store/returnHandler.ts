import type {
  PickupAddress,
  ReturnInvoiceEntry,
  ReturnPhoto,
  ReturnPhotoUpload,
  ReturnProduct,
  ReturnReason,
} from '@/types/returns';
import { noFields, storeRecord, withData, withErr } from './storeRecord';

const returnHandler = storeRecord(
  {
    products: [] as ReturnProduct[],
    invoices: [] as ReturnInvoiceEntry[],
    address: null as PickupAddress | null,
    alasan: [] as ReturnReason[],
    /** The photo that was uploaded last. */
    images: null as ReturnPhotoUpload | null,
    fetchingImageUrl: false,
    errImageUpload: null as string | null,
  },
  (define) => ({
    setProductForReturn: define(
      (products: ReturnProduct[], invoices: ReturnInvoiceEntry[], address: PickupAddress) => ({
        products,
        invoices,
        address,
      }),
      (_, { products, invoices, address }) => ({ products, invoices, address }),
    ),
    setImageForUpload: define(withData<ReturnPhoto>, {
      fetchingImageUrl: true,
      errImageUpload: null,
    }),
    setImageForUploadSuccess: define(
      (imageData: ReturnPhotoUpload) => ({ imageData }),
      (_, { imageData }) => ({ images: imageData, fetchingImageUrl: false }),
    ),
    setImageForUploadFailure: define(withErr, (_, { err }) => ({
      errImageUpload: err,
      fetchingImageUrl: false,
    })),
    initImage: define(noFields, { images: null, errImageUpload: null }),

    // Offered to code added by a build: the app itself uses none of these.
    setReasonForReturn: define(withData<ReturnReason[]>, (_, { data }) => ({ alasan: data })),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: ReturnRefundHandlerTypes } = returnHandler;
export default returnHandler.creators;

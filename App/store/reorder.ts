import type {
  ReorderChoice,
  ReorderChoiceAnswer,
  ReorderInvoice,
  ReorderQuery,
} from '@/types/reorder';
import { noFields, storeRecord, withCallback, withData, withErr } from './storeRecord';

const nothingChosen = { successConfirmation: false, successDelivery: false };
const setError = (_: unknown, { err }: { err: string }) => ({ fetching: false, err });

/** The fields of an outcome. `invoiceNo` is the invoice that the choice was made for. */
const answerTo = <Data>(data: Data, invoiceNo?: string) => ({ data, invoiceNo });
const withErrAndInvoice = (err: string, invoiceNo?: string) => ({ err, invoiceNo });

/** Ignores an outcome that belongs to another invoice than the open one. */
const ifSameInvoice =
  <Fields, Change extends object>(change: (record: unknown, action: Fields) => Change) =>
  (
    record: { invoiceNo: string | null },
    action: Fields & { invoiceNo?: string },
  ): Partial<Change> =>
    (action.invoiceNo ?? record.invoiceNo) === record.invoiceNo ? change(record, action) : {};

const reorder = storeRecord(
  {
    fetching: false,
    /** The invoice that was requested last; the rest of the record belongs to it. */
    invoiceNo: null as string | null,
    data: null as ReorderInvoice | null,
    err: null as string | null,
    success: false,
    ...nothingChosen,
    confirmationData: null as ReorderChoiceAnswer | null,
    /** The cart that pays for a delivery. */
    cartData: null as { cart_id: string } | null,
  },
  (define) => ({
    reorderInvoiceRequest: define(
      withData<ReorderQuery>,
      ({ invoiceNo }, { data: { invoice_no } }) => ({
        fetching: true,
        ...(invoice_no !== invoiceNo && {
          invoiceNo: invoice_no,
          data: null,
          confirmationData: null,
          cartData: null,
          ...nothingChosen,
        }),
      }),
    ),
    reorderInvoiceSuccess: define(withData<ReorderInvoice>, (_, { data }) => ({
      fetching: false,
      err: null,
      data,
      success: true,
      successConfirmation: false,
    })),
    reorderInvoiceFailure: define(withErr, setError),

    confirmationRequest: define(withCallback<ReorderChoice, ReorderChoiceAnswer>, {
      fetching: true,
    }),
    confirmationSuccess: define(
      answerTo<ReorderChoiceAnswer | null>,
      ifSameInvoice((_, { data }) => ({
        fetching: false,
        err: null,
        confirmationData: data,
        success: true,
        successConfirmation: true,
      })),
    ),
    confirmationFailure: define(withErrAndInvoice, ifSameInvoice(setError)),

    confirmationDeliveryRequest: define(withCallback<ReorderQuery, { cart_id: string }>, {
      fetching: true,
    }),
    confirmationDeliverySuccess: define(
      answerTo<{ cart_id: string }>,
      ifSameInvoice((_, { data }) => ({
        fetching: false,
        err: null,
        cartData: data,
        success: true,
        successDelivery: true,
      })),
    ),
    confirmationDeliveryFailure: define(
      withErrAndInvoice,
      ifSameInvoice((_, { err }) => ({ fetching: false, err, successDelivery: false })),
    ),

    reorderInit: define(noFields, { data: null, err: null, ...nothingChosen }),
    reorderCartInit: define(noFields, { cartData: null }),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: ReorderTypes } = reorder;
export default reorder.creators;

import type {
  ReorderChoice,
  ReorderConfirmation,
  ReorderInvoice,
  ReorderQuery,
} from '@/types/reorder';
import { createSlice, none } from './slice';

const nothingChosen = { successConfirmation: false, successDelivery: false };
const failed = (_: unknown, { err }: { err: string }) => ({ fetching: false, err });

const reorder = createSlice(
  {
    fetching: false,
    /** The invoice that was asked for last; the rest of the record belongs to it. */
    invoiceNo: null as string | null,
    data: null as ReorderInvoice | null,
    err: null as string | null,
    success: false,
    ...nothingChosen,
    confirmationData: null as ReorderConfirmation | null,
    /** The cart that pays for a delivery. */
    cartData: null as { cart_id: string } | null,
  },
  (define) => ({
    reorderInvoiceRequest: define(
      (data: ReorderQuery) => ({ data }),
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
    reorderInvoiceSuccess: define(
      (data: ReorderInvoice) => ({ data }),
      (_, { data }) => ({
        fetching: false,
        err: null,
        data,
        success: true,
        successConfirmation: false,
      }),
    ),
    reorderInvoiceFailure: define((err: string) => ({ err }), failed),

    confirmationRequest: define((data: ReorderChoice) => ({ data }), { fetching: true }),
    confirmationSuccess: define(
      (data: ReorderConfirmation) => ({ data }),
      (_, { data }) => ({
        fetching: false,
        err: null,
        confirmationData: data,
        success: true,
        successConfirmation: true,
      }),
    ),
    confirmationFailure: define((err: string) => ({ err }), failed),

    confirmationDeliveryRequest: define((data: ReorderQuery) => ({ data }), { fetching: true }),
    confirmationDeliverySuccess: define(
      (data: { cart_id: string }) => ({ data }),
      (_, { data }) => ({
        fetching: false,
        err: null,
        cartData: data,
        success: true,
        successDelivery: true,
      }),
    ),
    confirmationDeliveryFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ fetching: false, err, successDelivery: false }),
    ),

    reorderInit: define(none, { data: null, err: null, ...nothingChosen }),
    reorderCartInit: define(none, { cartData: null }),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: ReorderTypes } = reorder;
export default reorder.creators;

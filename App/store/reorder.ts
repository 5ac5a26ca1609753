import type {
  ReorderChoice,
  ReorderConfirmation,
  ReorderInvoice,
  ReorderQuery,
} from '@/types/reorder';
import { createSlice, none, withCallback, withData, withErr } from './slice';

const reorder = createSlice(
  {
    fetching: false,
    /** The invoice that was asked for last; the rest of the record belongs to it. */
    invoiceNo: null as string | null,
    data: null as ReorderInvoice | null,
    err: null as string | null,
  },
  (define) => ({
    reorderInvoiceRequest: define(
      withData<ReorderQuery>,
      ({ invoiceNo }, { data: { invoice_no } }) => ({
        fetching: true,
        ...(invoice_no !== invoiceNo && { invoiceNo: invoice_no, data: null }),
      }),
    ),
    reorderInvoiceSuccess: define(withData<ReorderInvoice>, (_, { data }) => ({
      fetching: false,
      err: null,
      data,
    })),
    reorderInvoiceFailure: define(withErr, (_, { err }) => ({ fetching: false, err })),
    reorderInit: define(none, { data: null, err: null }),

    confirmationRequest: define(withCallback<ReorderChoice, ReorderConfirmation>),
    /** Makes the cart that pays for a delivery. */
    confirmationDeliveryRequest: define(withCallback<ReorderQuery, { cart_id: string }>),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: ReorderTypes } = reorder;
export default reorder.creators;

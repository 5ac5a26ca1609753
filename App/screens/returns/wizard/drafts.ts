import { entryOf } from '@/basics/entryOf';
import { photoIdOf, priorityOf, slotLabels } from '@/components/returns/photoSlots';
import { sumOf } from '@/shop/refund';
import { asItCame, isSameId } from '@/types/readers';
import type {
  EstimateLine,
  PickupAddress,
  RefundEstimate,
  ReturnInvoiceEntry,
  ReturnMethod,
  ReturnPhotoSlot,
  ReturnPhotoUpload,
  ReturnProduct,
  ReturnReason,
  ReturnRequest,
} from '@/types/returns';

/** The shopper's answers about one product. */
export interface ReturnDraft {
  reason: ReturnReason | null;
  notes: string;
  /** The answers to the packaging questions by `question_id`; true is yes. */
  packaging: Record<number, boolean>;
  method: ReturnMethod | null;
}

/** The uploaded photos, by the id of their slot (`photoIdOf`). */
export type Photos = Record<string, ReturnPhotoUpload>;

export const SHORTEST_NOTES = 20;

/** The reason "damaged". Only this reason has questions about the packaging. */
const DAMAGED = 1;

const packagingQuestions = [
  { question_id: 23, question: 'Apakah paket yang diterima menggunakan bubble wrap?' },
  { question_id: 24, question: 'Apakah paket yang diterima ada stiker fragile?' },
  {
    question_id: 25,
    question: 'Apakah paket yang diterima menggunakan kardus Mondavio (Kardus Packaging)?',
  },
  { question_id: 26, question: 'Apabila ya, apakah dus penyok / rusak?' },
];

const allYes = Object.fromEntries(packagingQuestions.map(({ question_id }) => [question_id, true]));

export const emptyDraft: ReturnDraft = { reason: null, notes: '', packaging: allYes, method: null };

/** A new reason resets the answers about the packaging. */
export const reasonChange = (reason: ReturnReason) => ({
  reason,
  packaging: allYes,
});

export const questionsFor = ({ reason }: ReturnDraft) =>
  reason?.refund_reason_id === DAMAGED ? packagingQuestions : [];

/** The only method that is offered for a product. */
export const methodFor = ({ shipmentStatus, status_fulfillment }: ReturnProduct): ReturnMethod =>
  ['new', 'ready_to_pickup'].includes(shipmentStatus) || status_fulfillment === 'incomplete'
    ? { value: 'cancel_refund', name: 'Batalkan Pesanan' }
    : { value: 'return_refund', name: 'Pengembalian Dana' };

/**
 * The photo slots of a product: three for each piece. `index` is the product's index among the
 * returned products.
 */
export const slotsOf = (
  { qty, sales_order_item_id }: ReturnProduct,
  index: number,
): ReturnPhotoSlot[][] =>
  Array.from({ length: qty }, (_piece, qtyIndex) =>
    slotLabels.map((_label, labelIndex) => ({
      origin: 'return-refund',
      qtyIndex,
      imageIndex: labelIndex + 1,
      itemIndex: index + 1,
      salesOrderItemId: sales_order_item_id,
    })),
  );

interface ReturnDrafts {
  products: ReturnProduct[];
  /** One for each product. */
  drafts: ReturnDraft[];
  photos: Photos;
}

/** Whether the shopper may leave a step: reasons, photos, methods, summary. */
export function isStepComplete(step: number, { products, drafts, photos }: ReturnDrafts): boolean {
  if (!products.length) return false;
  if (step === 0)
    return drafts.every(({ reason, notes }) => reason && notes.length >= SHORTEST_NOTES);
  if (step === 1)
    return products.every((product, index) =>
      slotsOf(product, index)
        .flat()
        .every((slot) => entryOf(photos, photoIdOf(slot))),
    );
  return drafts.every(({ method }) => method);
}

export const estimateLines = ({ products, drafts }: ReturnDrafts): EstimateLine[] =>
  products.map(({ sales_order_item_id, qty, promo_items }, index) => ({
    sales_order_item_id,
    qty_refunded: qty,
    refund_reason_id: drafts[index]?.reason?.refund_reason_id ?? 0,
    promo_items: promo_items.map((freeItem) => ({
      sales_order_item_id: freeItem.sales_order_item_id,
      qty_refunded: qty * freeItem.qty_ordered,
    })),
  }));

export const estimateOf = (
  { sales_order_item_id }: ReturnProduct,
  estimates: RefundEstimate[] | null,
) => estimates?.find((each) => isSameId(each.sales_order_item_id, sales_order_item_id));

interface ReturnedOrder extends Pick<ReturnRequest, 'orderNo' | 'customerEmail'> {
  address: PickupAddress | null;
  invoices: ReturnInvoiceEntry[];
  estimates: RefundEstimate[] | null;
}

/** The whole return request: the products, grouped by invoice, with their answers. */
export function requestOf(
  { products, drafts, photos }: ReturnDrafts,
  { orderNo, customerEmail, address, invoices, estimates }: ReturnedOrder,
): ReturnRequest {
  const lineOf = (product: ReturnProduct) => {
    const { invoiceNo, orderDate, shipmentStatus, qty } = product;
    const index = products.indexOf(product);
    const draft = drafts[index] ?? emptyDraft;
    return {
      itemData: { ...asItCame(product), invoiceNo, orderDate, shipmentStatus, qty },
      qty,
      reason: { reasonId: draft.reason?.refund_reason_id ?? 0, note: draft.notes },
      images: slotsOf(product, index)
        .flat()
        .flatMap((slot) => {
          const output = entryOf(photos, photoIdOf(slot))?.output;
          if (!output) return [];
          const { image_key, image_url } = output;
          return [{ priority: priorityOf(slot), image_key, image_url_temporary: image_url }];
        }),
      questions: questionsFor(draft).map((each) => ({
        ...each,
        answer: draft.packaging[each.question_id] ?? false,
      })),
      reasonType: draft.method?.value ?? '',
    };
  };
  const detail = invoices.map((invoice) => {
    const invoiceProducts = products.filter(({ invoiceNo }) => invoiceNo === invoice.invoiceNo);
    const refunds = invoiceProducts.flatMap((product) => estimateOf(product, estimates) ?? []);
    return {
      ...invoice,
      totalRefund: refunds.reduce((sum, refund) => sum + sumOf(refund), 0),
      newData: invoiceProducts.map(lineOf),
    };
  });
  return { orderNo, customerEmail, newAddress: address, detail };
}

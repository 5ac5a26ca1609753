import { entryOf } from '@/basics/entryOf';
import { type Id, isSameId } from '@/types/readers';
import type {
  ReturnInvoice,
  ReturnInvoiceEntry,
  ReturnOrder,
  ReturnOrderItem,
  ReturnProduct,
} from '@/types/returns';
import { leftOf, obstacleOf } from './eligibility';

/** What the shopper has chosen, by `sales_order_item_id`. */
export interface Selection {
  /** In the order of the ticks. */
  ticked: Id[];
  /** Includes items without a tick. A missing quantity counts as 1. */
  quantities: Record<Id, number>;
}

export const nothingChosen: Selection = { ticked: [], quantities: {} };

export interface Chosen {
  invoice: ReturnInvoice;
  item: ReturnOrderItem;
  qty: number;
}

export const quantityOf = (item: ReturnOrderItem, { quantities }: Selection) =>
  Math.max(1, Math.min(entryOf(quantities, item.sales_order_item_id) ?? 1, leftOf(item)));

/**
 * The ticked items with the order's newest data. Items that can't be returned any more are left
 * out.
 */
export const chosenIn = ({ invoices }: ReturnOrder, selection: Selection): Chosen[] => {
  const returnable = invoices.flatMap((invoice) =>
    invoice.items
      .filter((item) => !obstacleOf(invoice, item))
      .map((item) => ({ invoice, item, qty: quantityOf(item, selection) })),
  );
  return selection.ticked.flatMap(
    (id) => returnable.find(({ item }) => isSameId(item.sales_order_item_id, id)) ?? [],
  );
};

export const isTicked = ({ ticked }: Selection, id: Id): boolean =>
  ticked.some((each) => isSameId(each, id));

export const toggled = (selection: Selection, id: Id): Selection => ({
  ...selection,
  ticked: isTicked(selection, id)
    ? selection.ticked.filter((each) => !isSameId(each, id))
    : [...selection.ticked, id],
});

export const piecesOf = (chosen: Chosen[]) => chosen.reduce((sum, { qty }) => sum + qty, 0);

/**
 * Products that were collected in a store need a pickup address, because the order has no delivery
 * address.
 */
export const needsPickup = (chosen: Chosen[]) =>
  chosen.some(({ invoice }) => invoice.delivery_method === 'pickup');

export const returnProductsOf = (chosen: Chosen[], orderDate: string): ReturnProduct[] =>
  chosen.map(({ invoice, item, qty }) => ({
    ...item,
    invoiceNo: invoice.invoice_no,
    orderDate,
    shipmentStatus: invoice.shipment_status,
    qty,
  }));

/** The invoices of the chosen items, each with the sum of their fees. */
export function invoicesOf(chosen: Chosen[]): ReturnInvoiceEntry[] {
  const invoices = [...new Set(chosen.map(({ invoice }) => invoice))];
  return invoices.map((invoice) => {
    const own = chosen.filter((each) => each.invoice === invoice);
    const sum = (fee: 'shipping_amount' | 'handling_fee_adjust') =>
      own.reduce((total, { item, qty }) => total + item[fee] * qty, 0);
    return {
      invoiceNo: invoice.invoice_no,
      deliveryMethod: invoice.delivery_method,
      shipmentStatus: invoice.shipment_status,
      shippingAmount: sum('shipping_amount'),
      handlingFee: sum('handling_fee_adjust'),
    };
  });
}

import { entryOf } from '@/basics/entryOf';
import { type Id, isSameId } from '@/types/readers';
import type {
  ReturnInvoice,
  ReturnInvoiceEntry,
  ReturnOrder,
  ReturnOrderItem,
  ReturnProduct,
} from '@/types/returns';
import { obstacleOf, piecesLeftOf } from './eligibility';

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
  Math.max(1, Math.min(entryOf(quantities, item.sales_order_item_id) ?? 1, piecesLeftOf(item)));

/**
 * The ticked items with the order's newest data. Items that can't be returned any more are left
 * out.
 */
export const chosenItemsOf = ({ invoices }: ReturnOrder, selection: Selection): Chosen[] => {
  const returnableItems = invoices.flatMap((invoice) =>
    invoice.items
      .filter((item) => !obstacleOf(invoice, item))
      .map((item) => ({ invoice, item, qty: quantityOf(item, selection) })),
  );
  return selection.ticked.flatMap(
    (id) => returnableItems.find(({ item }) => isSameId(item.sales_order_item_id, id)) ?? [],
  );
};

export const isTicked = ({ ticked }: Selection, id: Id): boolean =>
  ticked.some((each) => isSameId(each, id));

export const withToggledItem = (selection: Selection, id: Id): Selection => ({
  ...selection,
  ticked: isTicked(selection, id)
    ? selection.ticked.filter((each) => !isSameId(each, id))
    : [...selection.ticked, id],
});

export const piecesOf = (chosenItems: Chosen[]) =>
  chosenItems.reduce((sum, { qty }) => sum + qty, 0);

/**
 * Products that were collected in a store need a pickup address, because the order has no delivery
 * address.
 */
export const needsPickup = (chosenItems: Chosen[]) =>
  chosenItems.some(({ invoice }) => invoice.delivery_method === 'pickup');

export const returnProductsOf = (chosenItems: Chosen[], orderDate: string): ReturnProduct[] =>
  chosenItems.map(({ invoice, item, qty }) => ({
    ...item,
    invoiceNo: invoice.invoice_no,
    orderDate,
    shipmentStatus: invoice.shipment_status,
    qty,
  }));

/** The invoices of the chosen items, each with the sum of their fees. */
export function invoicesOf(chosenItems: Chosen[]): ReturnInvoiceEntry[] {
  const invoices = [...new Set(chosenItems.map(({ invoice }) => invoice))];
  return invoices.map((invoice) => {
    const invoiceItems = chosenItems.filter((each) => each.invoice === invoice);
    const sum = (fee: 'shipping_amount' | 'handling_fee_adjust') =>
      invoiceItems.reduce((total, { item, qty }) => total + item[fee] * qty, 0);
    return {
      invoiceNo: invoice.invoice_no,
      deliveryMethod: invoice.delivery_method,
      shipmentStatus: invoice.shipment_status,
      shippingAmount: sum('shipping_amount'),
      handlingFee: sum('handling_fee_adjust'),
    };
  });
}

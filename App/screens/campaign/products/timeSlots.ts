import type { CampaignComponent, PromoTimeSlot } from '@/types/campaign';

const NOW = 10;

export const isRunning = ({ status }: PromoTimeSlot) => status === NOW;

const labels: Partial<Record<number, string>> = {
  [-1]: 'Telah berakhir',
  0: 'Akan Datang',
  [NOW]: 'Sedang berjalan',
};

export const statusOf = ({ status }: PromoTimeSlot) => labels[status] ?? '';

/** "10:00-12:00" */
export const hoursOf = ({ start_time, end_time }: PromoTimeSlot) =>
  `${start_time.slice(0, 5)}-${end_time.slice(0, 5)}`;

/** The slot that shows first: the last one that runs, else the first of the day. */
export const openSlotOf = (slots: PromoTimeSlot[]) => Math.max(0, slots.findLastIndex(isRunning));

/** The vouchers of a slot, each with the product that it is for. */
export const vouchersOf = ({ vouchers, products }: PromoTimeSlot) =>
  vouchers.flatMap((voucher, index) =>
    voucher ? [{ voucher, product: products[index] ?? undefined }] : [],
  );

export const productsOf = ({ products }: PromoTimeSlot) =>
  products.filter((product) => product !== null);

/** What the slots of a component offer, and how that is laid out. */
export function layoutOf({ name, use_voucher, product_position }: CampaignComponent) {
  const isInRow = product_position?.toLowerCase() === 'swiper';
  if (name === 'product') return { hasVouchers: false, isInRow: false, isCut: true };
  return {
    hasVouchers: name === 'voucher' || Boolean(use_voucher),
    isInRow,
    /** Only some products are shown until the shopper asks for all. */
    isCut: false,
  };
}

import type { ReturnImage, ReturnPhotoSlot } from '@/types/returns';

/** What the three photos of each returned piece show. */
export const slotLabels = [
  'Foto keseluruhan produk',
  'Foto kerusakan produk',
  'Foto kondisi kemasan saat diterima',
];

/** The photo's number in the return request: its place among the product's, then the product's. */
export const priorityOf = ({ qtyIndex, imageIndex, itemIndex }: ReturnPhotoSlot) =>
  Number(`${slotLabels.length * qtyIndex + imageIndex}${itemIndex}`);

/** The name under which an uploaded photo comes back to the slot, or the old photo, it is for. */
export const photoIdOf = (data: ReturnPhotoSlot | ReturnImage) =>
  'origin' in data ? `${priorityOf(data)}-${data.salesOrderItemId}` : data.priority;

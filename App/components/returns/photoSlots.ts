import type { ReturnImage, ReturnPhotoSlot } from '@/types/returns';

/** What the three photos of each returned piece show. */
export const slotLabels = [
  'Foto keseluruhan produk',
  'Foto kerusakan produk',
  'Foto kondisi kemasan saat diterima',
];

/**
 * The photo's number in the return request: its index among the photos of its product, followed by
 * the product's index.
 */
export const priorityOf = ({ qtyIndex, imageIndex, itemIndex }: ReturnPhotoSlot) =>
  Number(`${slotLabels.length * qtyIndex + imageIndex}${itemIndex}`);

/**
 * The id of an upload. It names the slot that the photo is for, or the old photo that it replaces.
 */
export const photoIdOf = (photo: ReturnPhotoSlot | ReturnImage) =>
  'origin' in photo ? `${priorityOf(photo)}-${photo.salesOrderItemId}` : photo.priority;

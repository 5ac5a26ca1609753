import { Refusal } from './answer';

const MAX_BYTES = 2 * 1024 * 1024;

/** The data URL of a photo that a shopper sends as base64. */
export function photoAddress(image: string): string {
  const picture = image.replace(/^data:[^,]*,/, '');
  if (!picture) throw new Refusal('Foto tidak dapat dibaca');
  if (picture.length * 0.75 > MAX_BYTES) throw new Refusal('Ukuran foto maksimal 2 MB');
  return image.startsWith('data:') ? image : `data:image/jpeg;base64,${image}`;
}

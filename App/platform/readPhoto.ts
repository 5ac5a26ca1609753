import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

const LARGEST_BYTES = 2 * 1024 * 1024;
/** The longest edge in pixels: the first whose picture is small enough counts. */
const EDGES = [1600, 1200, 800];

/** Loads the photo at this size: a phone may not have the memory for all of it. */
async function readWithin(edge: number, uri: string) {
  const photo = ImageManipulator.manipulate(uri, { maxWidth: edge, maxHeight: edge });
  const picture = await photo.renderAsync();
  const jpeg = await picture.saveAsync({
    format: SaveFormat.JPEG,
    compress: 0.8,
    base64: true,
  });
  photo.release();
  picture.release();
  return jpeg.base64 ?? '';
}

/** The chosen photo, small enough to be sent, and without the place where it was taken. */
export async function readPhoto(uri: string): Promise<string> {
  for (const edge of EDGES) {
    const base64 = await readWithin(edge, uri);
    if (base64.length * 0.75 <= LARGEST_BYTES) return `data:image/jpeg;base64,${base64}`;
  }
  throw new Error('The photo stays too large');
}

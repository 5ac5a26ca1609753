import { manipulateAsync, SaveFormat } from 'expo-image-manipulator';
import type { ImagePickerResult } from 'expo-image-picker';

const LARGEST_BYTES = 2 * 1024 * 1024;
/** The longest edge in pixels: the first whose picture is small enough counts. */
const EDGES = [1600, 1200, 800];

/** What a shopper has chosen, small enough to be sent, and without the place where it was taken. */
export async function readPhoto(
  { assets }: ImagePickerResult,
  onChosen: () => void,
): Promise<string | null> {
  const [asset] = assets ?? [];
  if (!asset) return null;
  onChosen();
  const { uri, width, height } = asset;
  for (const edge of EDGES) {
    const resize = width > height ? { width: edge } : { height: edge };
    const { base64 = '' } = await manipulateAsync(
      uri,
      Math.max(width, height) > edge ? [{ resize }] : [],
      { format: SaveFormat.JPEG, compress: 0.8, base64: true },
    );
    if (base64.length * 0.75 <= LARGEST_BYTES) return `data:image/jpeg;base64,${base64}`;
  }
  throw new Error('The photo stays too large');
}

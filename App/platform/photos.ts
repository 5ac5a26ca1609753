import type { ImagePickerResult } from 'expo-image-picker';
import type { Photo, PhotoService } from './types';

const picker = () => import('expo-image-picker');

const options = { mediaTypes: 'images', quality: 0.6, base64: true } as const;

function photoOf({ assets }: ImagePickerResult): Photo | null {
  const [asset] = assets ?? [];
  if (!asset) return null;
  const { uri, base64, mimeType, width, height } = asset;
  return {
    uri,
    base64: base64 ?? uri.replace(/^data:.*?,/, ''),
    mimeType: mimeType ?? 'image/jpeg',
    width,
    height,
  };
}

export const photos: PhotoService = {
  async take() {
    const { requestCameraPermissionsAsync, launchCameraAsync } = await picker();
    const { granted } = await requestCameraPermissionsAsync();
    // A phone without a camera fails here.
    return granted ? launchCameraAsync(options).then(photoOf, () => null) : null;
  },
  async pick() {
    const { launchImageLibraryAsync } = await picker();
    return launchImageLibraryAsync(options).then(photoOf, () => null);
  },
};

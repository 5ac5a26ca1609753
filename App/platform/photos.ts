import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import type { PhotoService } from './deviceServices';
import { linkSource } from './linkSource';
import { readPhoto } from './readPhoto';

/** Any other app can send links: only these may be read as photos, not the app's other files. */
const isPhoto = (link: string) => /^content:|^file:.*\/cache\/ImagePicker\/[^/]+$/.test(link);

async function ask(launch: (options: ImagePickerOptions) => Promise<ImagePickerResult>) {
  const { assets } = await launch({ mediaTypes: 'images' });
  return assets?.[0]?.uri ?? null;
}

export const photos: PhotoService = {
  async take() {
    const { granted } = await requestCameraPermissionsAsync();
    if (!granted) throw new Error('The camera is not allowed');
    return ask(launchCameraAsync);
  },
  pick: () => ask(launchImageLibraryAsync),
  read: readPhoto,
  /**
   * When Android has ended the whole app, not only its screen, the library's
   * `getPendingResultAsync` has no photo. So `MainActivity` hands the photo over as a link.
   */
  onLate(listener) {
    const photo = linkSource.take(isPhoto);
    if (photo) listener(photo);
    return linkSource.subscribe(isPhoto, listener);
  },
};

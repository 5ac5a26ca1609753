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

/** Whoever sends links to the app can't name its other files. */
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
   * The library notes who has asked for a photo only when Android ends the screen, not when it ends the app:
   * its `getPendingResultAsync` has none then. `MainActivity` hands it over as a link.
   */
  onLate(listener) {
    const photo = linkSource.take(isPhoto);
    if (photo) listener(photo);
    return linkSource.subscribe(isPhoto, listener);
  },
};

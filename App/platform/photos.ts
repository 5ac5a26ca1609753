import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import type { PhotoService } from './deviceServices';
import { readPhoto } from './readPhoto';

export const photos: PhotoService = {
  async take(onChosen) {
    const { granted } = await requestCameraPermissionsAsync();
    if (!granted) throw new Error('The camera is not allowed');
    return readPhoto(await launchCameraAsync({ mediaTypes: 'images' }), onChosen);
  },
  pick: async (onChosen) =>
    readPhoto(await launchImageLibraryAsync({ mediaTypes: 'images' }), onChosen),
};

import { launchImageLibraryAsync } from 'expo-image-picker';
import type { PhotoService } from './deviceServices';
import { readPhoto } from './readPhoto';

export const photos: PhotoService = {
  pick: async (onChosen) =>
    readPhoto(await launchImageLibraryAsync({ mediaTypes: 'images' }), onChosen),
};

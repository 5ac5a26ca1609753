import { launchImageLibraryAsync } from 'expo-image-picker';
import { readPhoto } from './readPhoto';
import type { PhotoService } from './types';

export const photos: PhotoService = {
  pick: async (onChosen) =>
    readPhoto(await launchImageLibraryAsync({ mediaTypes: 'images' }), onChosen),
};

import { launchImageLibraryAsync } from 'expo-image-picker';
import type { PhotoService } from './deviceServices';
import { readPhoto } from './readPhoto';

export const photos: PhotoService = {
  async pick() {
    const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images' });
    return assets?.[0]?.uri ?? null;
  },
  read: readPhoto,
};

import { Image } from 'react-native';
import type { AppPictureProps } from './appPictureProps';

/** A small picture that comes with the app and says nothing that the text beside it doesn't. */
export default function AppPicture({ source, width, height, color }: AppPictureProps) {
  return (
    <Image source={source} tintColor={color} style={{ width, height, resizeMode: 'contain' }} />
  );
}

import { Image } from 'react-native';
import type { AppPictureProps } from './appPictureProps';

/** A small picture of the app that only decorates the text beside it. */
export default function AppPicture({ source, width, height, color }: AppPictureProps) {
  return (
    <Image source={source} tintColor={color} style={{ width, height, resizeMode: 'contain' }} />
  );
}

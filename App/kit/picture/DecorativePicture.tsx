import { Image } from 'react-native';
import type { DecorativePictureProps } from './decorativePictureProps';

/** A small picture of the app that only decorates the text beside it. */
export default function DecorativePicture({
  source,
  width,
  height,
  color,
}: DecorativePictureProps) {
  return (
    <Image source={source} tintColor={color} style={{ width, height, resizeMode: 'contain' }} />
  );
}

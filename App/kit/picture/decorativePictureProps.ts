import type { ImageSourcePropType } from 'react-native';

export interface DecorativePictureProps {
  source: ImageSourcePropType;
  width: number;
  height: number;
  /** Takes the place of the picture's own colors. */
  color?: string;
}

import type { ImageSourcePropType } from 'react-native';

/** Colours that have a picture in place of a code. */
export const colorImage: Partial<Record<string, ImageSourcePropType>> = {
  Lainnya: require('@/assets/images/others-color.webp'),
  Mix: require('@/assets/images/mixed-color.webp'),
  Transparan: require('@/assets/images/transparant-color.webp'),
};

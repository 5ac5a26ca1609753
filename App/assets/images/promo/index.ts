import type { ImageRequireSource } from 'react-native';

export const promo = {
  promoBerakhir: require('./promo-berakhir.webp') as ImageRequireSource,
};

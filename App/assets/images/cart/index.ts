import type { ImageRequireSource } from 'react-native';

export const cart = {
  emptyCartResult: require('./empty_cart_result.webp') as ImageRequireSource,
};

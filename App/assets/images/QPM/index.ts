import type { ImageRequireSource } from 'react-native';

export const qpm = {
  banner: require('./banner.webp') as ImageRequireSource,
  bedroom: require('./bedroom.webp') as ImageRequireSource,
  home: require('./home.webp') as ImageRequireSource,
  kitchen: require('./kitchen.webp') as ImageRequireSource,
  multifunction: require('./multifunction.webp') as ImageRequireSource,
  vanity: require('./vanity.webp') as ImageRequireSource,
  wallboard: require('./wallboard.webp') as ImageRequireSource,
  wardrobe: require('./wardrobe.webp') as ImageRequireSource,
};

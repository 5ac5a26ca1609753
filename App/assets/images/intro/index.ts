import type { ImageRequireSource } from 'react-native';

export const intro = {
  intro1: require('./intro-1.webp') as ImageRequireSource,
  intro2: require('./intro-2.webp') as ImageRequireSource,
  intro3: require('./intro-3.webp') as ImageRequireSource,
  introBackground: require('./intro-background.webp') as ImageRequireSource,
};

import type { ImageRequireSource } from 'react-native';

export const helpIndexIcon = {
  helpIndexIcon: require('./help-index-icon.webp') as ImageRequireSource,
};

import type { ImageRequireSource } from 'react-native';

export const domvelaRating = {
  rating1: require('./rating1.png') as ImageRequireSource,
  rating2: require('./rating2.png') as ImageRequireSource,
  rating3: require('./rating3.png') as ImageRequireSource,
  rating4: require('./rating4.png') as ImageRequireSource,
  rating5: require('./rating5.png') as ImageRequireSource,
};

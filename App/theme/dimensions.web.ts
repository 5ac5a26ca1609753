import { Dimensions } from 'react-native';

/** In a browser the app stands in a column no wider than a phone; public/index.html draws it. */
const COLUMN = 430;

const { width, height } = Dimensions.get('window');

export const dimensions = { width: Math.min(width, COLUMN), height };

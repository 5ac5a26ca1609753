import { Dimensions } from 'react-native';
import { COLUMN_WIDTH } from './room';

const { width, height } = Dimensions.get('window');

/** The app's size at the start; public/index.html makes the column. */
export const dimensions = { width: Math.min(width, COLUMN_WIDTH), height };

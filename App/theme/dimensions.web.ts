import { Dimensions } from 'react-native';
import { COLUMN } from './room';

const { width, height } = Dimensions.get('window');

/** The app's room as it was at the start; public/index.html draws the column. */
export const dimensions = { width: Math.min(width, COLUMN), height };

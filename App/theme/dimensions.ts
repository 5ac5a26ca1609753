import { Dimensions } from 'react-native';
import { roomOn } from './room';

/** The app's room as it was at the start; `Column` keeps it so. */
export const dimensions = roomOn(Dimensions.get('screen'));

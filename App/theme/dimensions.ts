import { Dimensions } from 'react-native';
import { roomOn } from './room';

/** The app's size at the start; `Column` keeps it that way. */
export const dimensions = roomOn(Dimensions.get('screen'));

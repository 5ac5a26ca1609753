import { Dimensions } from 'react-native';
import { appSizeOn } from './room';

/** The app's size at the start; `Column` keeps it that way. */
export const dimensions = appSizeOn(Dimensions.get('screen'));

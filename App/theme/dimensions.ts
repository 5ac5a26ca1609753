import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('screen');

/** The whole screen, as it was when the app started. */
export const dimensions = { width, height };

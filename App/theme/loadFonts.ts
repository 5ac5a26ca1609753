import { loadAsync } from 'expo-font';
import { fonts } from './fonts';

/** Registers the app's font files under the family names. */
export const loadFonts = (): Promise<void> =>
  loadAsync({
    [fonts.regular]: require('../assets/fonts/regular.ttf'),
    [fonts.medium]: require('../assets/fonts/medium.ttf'),
    [fonts.bold]: require('../assets/fonts/bold.ttf'),
    [fonts.monospace]: require('../assets/fonts/monospace-bold.ttf'),
  });

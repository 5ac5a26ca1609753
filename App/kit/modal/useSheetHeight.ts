import { useWindowDimensions } from 'react-native';
import { scaling } from '@/theme';
import { useAppDimensions } from '../page/useAppDimensions';

/** Sheets are designed for a phone of this height. */
const PHONE = 844;
/** Large letters make a sheet higher, up to this percentage of the screen. */
const MOST = 90;

/**
 * The height of a sheet that takes `percent` of the screen, and more with large letters. A low
 * window counts as high as a phone: the sheet has to shrink where there is no room for it.
 */
export function useSheetHeight(percent: number, topInset = 0) {
  const { height } = useAppDimensions();
  const { fontScale } = useWindowDimensions();
  const letterScale = Math.min(Math.max(fontScale, 1), scaling.maxFontSizeMultiplier);
  const share = Math.min(percent * letterScale, Math.max(percent, MOST));
  return ((Math.max(height, PHONE) - topInset) * share) / 100;
}

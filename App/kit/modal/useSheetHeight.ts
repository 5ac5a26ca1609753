import { useWindowDimensions } from 'react-native';
import { scaling } from '@/theme';
import { useRoom } from '../page/useRoom';

/** Sheets are designed for a phone of this height. */
const PHONE = 844;
/** No higher than this, in percent, do large letters make a sheet. */
const MOST = 90;

/**
 * How high a sheet is that takes a part of the screen, in percent. In a low window that is as much
 * as on a phone: the sheet has to shrink where there is no room for it. Large letters take more.
 */
export function useSheetHeight(percent: number, above = 0) {
  const { height } = useRoom();
  const { fontScale } = useWindowDimensions();
  const letters = Math.min(Math.max(fontScale, 1), scaling.maxFontSizeMultiplier);
  const share = Math.min(percent * letters, Math.max(percent, MOST));
  return ((Math.max(height, PHONE) - above) * share) / 100;
}

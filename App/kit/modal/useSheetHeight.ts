import { useRoom } from '../page/useRoom';

/** Sheets are designed for a phone of this height. */
const PHONE = 844;

/**
 * How high a sheet is that takes a part of the screen, in percent. In a low window that is as much
 * as on a phone: the sheet has to shrink where there is no room for it.
 */
export function useSheetHeight(percent: number, above = 0) {
  const { height } = useRoom();
  return ((Math.max(height, PHONE) - above) * percent) / 100;
}

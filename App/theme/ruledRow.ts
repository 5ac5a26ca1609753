import type { ViewStyle } from 'react-native';
import { colors } from './colors';
import { space } from './steps';

/** A row of a list, with a line below it. Its text may take several lines. */
export const ruledRow: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 48,
  paddingVertical: space.sm,
  borderBottomWidth: 1,
  borderBottomColor: colors.lightGrey,
};

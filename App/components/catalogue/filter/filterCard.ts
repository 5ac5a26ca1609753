import type { ViewStyle } from 'react-native';
import { colors, space } from '@/theme';

/** One part of a filter. A line ends it. */
export const filterCard: ViewStyle = {
  paddingBottom: space.lg,
  borderBottomWidth: 1,
  borderBottomColor: colors.lightGrey,
};

import type { ViewStyle } from 'react-native';
import { colors, space } from '@/theme';

/** One part of a filter, with a line below it. */
export const filterCard: ViewStyle = {
  paddingBottom: space.lg,
  borderBottomWidth: 1,
  borderBottomColor: colors.lightGrey,
};

/** The "Refresh" button of an `EmptyView`. */
export const refreshAction = (onPress: () => void) => ({
  title: 'Refresh',
  icon: 'refresh' as const,
  onPress,
});

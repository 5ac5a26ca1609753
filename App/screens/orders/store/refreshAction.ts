/** The button below what says that there is nothing. */
export const refreshAction = (onPress: () => void) => ({
  title: 'Refresh',
  icon: 'refresh' as const,
  onPress,
});

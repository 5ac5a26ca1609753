import { StyleSheet, View } from 'react-native';
import { HeaderPills } from '@/components/styled';
import Icon from '@/kit/icon/Icon';
import { colors, SecondaryTextMedium } from '@/theme';

interface Props {
  /** Shows a dot: a filter is set. */
  isFiltered?: boolean;
  onPress: () => void;
}

/** Opens the filter of a product list. */
export default function FilterPill({ isFiltered, onPress }: Props) {
  return (
    <HeaderPills
      role="button"
      aria-label={isFiltered ? 'Filter, aktif' : undefined}
      onPress={onPress}
    >
      {isFiltered && <View style={styles.dot} />}
      <Icon name="sliders" size={18} color={colors.secondary} />
      <SecondaryTextMedium style={styles.pill}>Filter</SecondaryTextMedium>
    </HeaderPills>
  );
}

const styles = StyleSheet.create({
  // In the padding, so that the pills beside it stay where they are.
  dot: {
    position: 'absolute',
    left: 4,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: colors.secondary,
  },
  pill: { fontSize: 13 },
});

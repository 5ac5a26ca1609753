import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { UpperFirst } from '@/library/format';
import { colors, PrimaryTextMedium, radii, SecondaryTextMedium, space } from '@/theme';
import Icon from '../icon/Icon';
import { type Level, levelNames } from './regions';

interface Props {
  level: Level;
  /** Of the chosen place. */
  name?: string;
  isLoading: boolean;
  disabled: boolean;
  isPlain?: boolean;
  onPress: () => void;
}

export default function RegionField({ level, name, isLoading, disabled, isPlain, onPress }: Props) {
  const label = `Pilih ${levelNames[level]}`;
  return (
    <View style={styles.field}>
      <PrimaryTextMedium aria-hidden style={styles.label}>
        {label}
      </PrimaryTextMedium>
      <Pressable
        role="button"
        aria-label={name ? `${label}: ${UpperFirst(name)}` : label}
        aria-busy={isLoading}
        aria-disabled={disabled}
        disabled={disabled}
        onPress={onPress}
        style={[styles.box, isPlain && styles.plain, disabled && styles.disabled]}
      >
        <SecondaryTextMedium numberOfLines={1} style={[styles.name, !name && styles.empty]}>
          {name ? UpperFirst(name) : label}
        </SecondaryTextMedium>
        {isLoading ? (
          <ActivityIndicator size="small" color={colors.secondary} />
        ) : (
          <Icon name="chevron-down" size={18} color={colors.secondary} />
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: space.xs },
  label: { fontSize: 13 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 48,
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.sm,
    backgroundColor: 'white',
  },
  plain: { borderColor: 'transparent', backgroundColor: colors.blueBackground },
  disabled: { opacity: 0.5 },
  name: { flex: 1, fontSize: 15 },
  empty: { color: '#8D95A5' },
});

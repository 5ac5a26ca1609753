import { StyleSheet } from 'react-native';
import { UpperFirst } from '@/basics/format';
import FieldButton from '@/kit/controls/FieldButton';
import LabeledField from '@/kit/controls/LabeledField';
import Icon from '@/kit/icon/Icon';
import Loading from '@/kit/loading/Loading';
import { colors, SecondaryTextMedium } from '@/theme';
import { type Level, levelNames } from './regions';

interface Props {
  level: Level;
  /** The name of the chosen place. */
  name?: string;
  isLoading: boolean;
  disabled: boolean;
  isPlain?: boolean;
  onPress: () => void;
}

export default function RegionField({ level, name, isLoading, disabled, isPlain, onPress }: Props) {
  const label = `Pilih ${levelNames[level]}`;
  return (
    <LabeledField label={label}>
      <FieldButton
        aria-label={name ? `${label}: ${UpperFirst(name)}` : label}
        aria-busy={isLoading}
        disabled={disabled}
        onPress={onPress}
        style={isPlain && styles.plain}
      >
        <SecondaryTextMedium numberOfLines={1} style={[styles.name, !name && styles.empty]}>
          {name ? UpperFirst(name) : label}
        </SecondaryTextMedium>
        {isLoading ? (
          <Loading size="small" />
        ) : (
          <Icon name="chevron-down" size={18} color={colors.secondary} />
        )}
      </FieldButton>
    </LabeledField>
  );
}

const styles = StyleSheet.create({
  plain: { borderColor: 'transparent', backgroundColor: colors.blueBackground },
  name: { flex: 1, fontSize: 15 },
  empty: { color: colors.quiet },
});

import { Pressable, StyleSheet } from 'react-native';
import { UpperFirst } from '@/library/format';
import { colors, radii, SecondaryTextMedium, space, TertiaryTextMedium } from '@/theme';
import Icon from '../icon/Icon';
import type { District } from './useDistrict';

interface Props {
  district: District;
  onPress: () => void;
}

export default function DistrictLine({ district: { city, kecamatan }, onPress }: Props) {
  const place = [city.name, kecamatan.name].filter(Boolean).map(UpperFirst).join(', ');
  return (
    <Pressable
      role="button"
      aria-label={`Ubah lokasi: ${place}`}
      onPress={onPress}
      style={styles.line}
    >
      <Icon name="map-pin" size={20} color={colors.tertiary} />
      <SecondaryTextMedium style={styles.place}>{place}</SecondaryTextMedium>
      <TertiaryTextMedium>Ubah</TertiaryTextMedium>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 48,
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.sm,
  },
  place: { flex: 1, fontSize: 14 },
});

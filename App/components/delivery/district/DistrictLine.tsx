import { StyleSheet } from 'react-native';
import { UpperFirst } from '@/basics/format';
import FieldButton from '@/kit/controls/FieldButton';
import Icon from '@/kit/icon/Icon';
import { colors, SecondaryTextMedium, TertiaryTextMedium } from '@/theme';
import type { District } from './useDistrict';

interface Props {
  district: District;
  onPress: () => void;
}

export default function DistrictLine({ district: { city, kecamatan }, onPress }: Props) {
  const place = [city.name, kecamatan.name].filter(Boolean).map(UpperFirst).join(', ');
  return (
    <FieldButton aria-label={`${place}, Ubah lokasi`} onPress={onPress}>
      <Icon name="map-pin" size={20} color={colors.tertiary} />
      <SecondaryTextMedium style={styles.place}>{place}</SecondaryTextMedium>
      <TertiaryTextMedium>Ubah</TertiaryTextMedium>
    </FieldButton>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, fontSize: 14 },
});

import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import Icon from '@/kit/icon/Icon';
import { openMaps } from '@/platform/openMaps';
import { colors, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';
import type { StockLocation } from '@/types/product';

interface Props {
  place: StockLocation;
  distance?: number;
  onPick: () => void;
}

export default function PickupStore({ place: { store, pickup_data }, distance, onPick }: Props) {
  const { geolocation, address_line_2 } = pickup_data ?? {};
  return (
    <View style={styles.card}>
      <SecondaryTextBold style={styles.name}>{store?.name}</SecondaryTextBold>
      {!!address_line_2 && <PrimaryText style={styles.text}>{address_line_2}</PrimaryText>}
      <View style={styles.row}>
        <Icon name="map-pin" size={16} color={colors.tertiary} />
        <PrimaryText style={styles.text}>
          {distance === undefined ? 'Jarak tidak diketahui' : `${distance} km`}
        </PrimaryText>
      </View>
      <View style={styles.row}>
        {!!geolocation && (
          <Button
            fullWidth
            small
            kind="outlined"
            title="Lihat Map"
            label={`Lihat Map ${store?.name}`}
            onPress={() => openMaps(store?.name ?? '', geolocation)}
            style={styles.button}
          />
        )}
        <Button
          fullWidth
          small
          title="Pilih Toko"
          label={`Pilih Toko ${store?.name}`}
          onPress={onPick}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: space.xs,
    padding: space.lg,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.md,
  },
  name: { fontSize: 15 },
  text: { fontSize: 13, lineHeight: 19 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  button: { flex: 1, marginTop: space.sm },
});

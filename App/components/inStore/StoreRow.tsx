import { Image, Pressable, StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import { openMaps } from '@/platform/openMaps';
import { colors, PrimaryText, SecondaryTextBold, space } from '@/theme';
import type { StoreLocation } from '@/types/store';

interface Props {
  store: StoreLocation;
  distance: string;
  onStart: () => void;
}

export default function StoreRow({ store, distance, onStart }: Props) {
  const { name, modified_name = name, pickup_point } = store;
  return (
    <View role="listitem" style={styles.row}>
      <View style={styles.line}>
        <View style={styles.texts}>
          <SecondaryTextBold style={styles.name}>{modified_name}</SecondaryTextBold>
          <PrimaryText style={styles.address}>{pickup_point?.address_line_2}</PrimaryText>
        </View>
        <SecondaryTextBold style={styles.distance}>{distance}</SecondaryTextBold>
      </View>
      <View style={styles.line}>
        <Button
          small
          title="Mulai Belanja"
          label={`Mulai Belanja di ${modified_name}`}
          onPress={onStart}
        />
        {!!pickup_point?.geolocation && (
          <Pressable
            role="link"
            aria-label={`Tampilkan ${modified_name} di peta`}
            onPress={() => openMaps(name, pickup_point.geolocation)}
            style={({ pressed }) => [styles.map, pressed && styles.pressed]}
          >
            <Image
              source={require('@/assets/images/domvela/store-locator.webp')}
              style={styles.icon}
            />
          </Pressable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: space.md,
    paddingVertical: space.lg,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: space.md },
  texts: { flex: 1, gap: space.xs },
  name: { fontSize: 15, lineHeight: 21 },
  address: { fontSize: 13, lineHeight: 19 },
  distance: { minWidth: '18%', fontSize: 14, lineHeight: 21, textAlign: 'right' },
  map: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.yellow,
  },
  pressed: { opacity: 0.8 },
  icon: { width: 25, height: 25 },
});

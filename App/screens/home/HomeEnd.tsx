import { Image, StyleSheet, View } from 'react-native';
import Button from '@/components/kit/controls/Button';
import { useTabBarPlace } from '@/components/kit/page/useTabBarPlace';
import { Navigate } from '@/navigation/NavigationService';
import { dimensions, PrimaryText, SecondaryTextBold, space } from '@/theme';

/** Closes the page: a room on whose floor the tab bar stands. */
export default function HomeEnd() {
  const { covered } = useTabBarPlace();
  return (
    <View style={[styles.end, { paddingBottom: covered - space.xl }]}>
      <View style={styles.words}>
        <SecondaryTextBold role="heading" style={styles.title}>
          Rumah impian dimulai dari sini
        </SecondaryTextBold>
        <PrimaryText style={styles.text}>
          Cari yang Anda suka, atau lihat langsung di toko.
        </PrimaryText>
        <View style={styles.buttons}>
          <Button
            small
            icon="search"
            title="Cari produk"
            onPress={() => Navigate('SearchPage', { referrerPage: 'Home Page' })}
          />
          <Button
            small
            kind="outlined"
            icon="map-pin"
            title="Toko terdekat"
            onPress={() => Navigate('Store Locator')}
          />
        </View>
      </View>
      <Image source={require('@/assets/images/domvela/welcome.webp')} style={styles.room} />
    </View>
  );
}

const WALL = '#E8EFF7';
const FLOOR = '#D6E2EE';

const styles = StyleSheet.create({
  end: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    marginTop: space.lg,
    backgroundColor: FLOOR,
  },
  words: {
    zIndex: 1,
    flexGrow: 1,
    justifyContent: 'center',
    gap: space.sm,
    paddingHorizontal: space.lg,
    paddingTop: space.lg,
    backgroundColor: WALL,
  },
  title: { fontSize: 18 },
  text: { fontSize: 13, lineHeight: 19 },
  buttons: { flexDirection: 'row', gap: space.sm, marginTop: space.xs },
  /** The upper end of its wall is bare. */
  room: { marginTop: -space.sm, width: dimensions.width, height: (dimensions.width * 38) / 78 },
});

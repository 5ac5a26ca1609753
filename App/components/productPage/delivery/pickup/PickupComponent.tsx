import { Image, StyleSheet, View } from 'react-native';
import { dropBreaksIfScaled, PrimaryText, SecondaryTextBold, space } from '@/theme';

/** Says that the product can be picked up in a store. */
export default function PickupComponent() {
  return (
    <View style={styles.row}>
      <Image source={require('@/assets/images/ambil-sendiri.webp')} style={styles.picture} />
      <View style={styles.texts}>
        <SecondaryTextBold>Pengambilan di Toko</SecondaryTextBold>
        <PrimaryText style={styles.text}>
          {dropBreaksIfScaled(
            'Belanja tanpa perlu antri di kasir, \nProduk ini dapat Anda ambil sendiri di toko kami',
          )}
        </PrimaryText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  picture: { width: 72, height: 54, resizeMode: 'contain' },
  texts: { flex: 1, gap: space.xs },
  text: { fontSize: 12, lineHeight: 18 },
});

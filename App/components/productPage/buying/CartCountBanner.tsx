import { StyleSheet, View } from 'react-native';
import { colors, PrimaryText, SecondaryTextBold, space } from '@/theme';

export default function CartCountBanner({ totalInCart }: { totalInCart: number }) {
  return (
    <View style={styles.band}>
      <PrimaryText style={styles.text}>
        <SecondaryTextBold>{totalInCart}</SecondaryTextBold>
        {' orang memiliki produk ini dikeranjang belanja.'}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    marginVertical: space.sm,
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
    backgroundColor: colors.notice,
  },
  text: { fontSize: 13, textAlign: 'center', color: colors.secondary },
});

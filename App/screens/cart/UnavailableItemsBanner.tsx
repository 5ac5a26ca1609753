import { Pressable, StyleSheet, View } from 'react-native';
import Icon from '@/kit/icon/Icon';
import { colors, PrimaryTextMedium, SecondaryTextBold, space } from '@/theme';

/** Says that some lines can't be bought, and leads to them. */
export default function UnavailableItemsBanner({ clickHandle }: { clickHandle: () => void }) {
  return (
    <View style={styles.bar}>
      <Icon name="alert-circle-outline" size={20} color={colors.red} />
      <PrimaryTextMedium role="status" style={styles.text}>
        Ada produk yang tidak dapat diproses di keranjang belanja Anda
      </PrimaryTextMedium>
      <Pressable role="button" hitSlop={16} onPress={clickHandle}>
        <SecondaryTextBold style={styles.link}>Lihat</SecondaryTextBold>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.lg,
    paddingVertical: space.md,
    backgroundColor: '#FDECEA',
  },
  text: { flex: 1, fontSize: 12, lineHeight: 17 },
  link: { fontSize: 13 },
});

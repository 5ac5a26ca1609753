import { StyleSheet, View } from 'react-native';
import { NumberWithCommas } from '@/basics/format';
import Icon from '@/kit/icon/Icon';
import { colors, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';

interface Props {
  /** The category, the keyword and how many products there are. */
  productInfo: { category: string; name?: string; total: number };
}

export default function ProductCountBanner({ productInfo: { category, name, total } }: Props) {
  return (
    <View style={styles.banner}>
      <Icon name="information-outline" size={18} color={colors.secondary} />
      <PrimaryText role="status" style={styles.text}>
        Menampilkan <SecondaryTextBold>{NumberWithCommas(total)}</SecondaryTextBold> produk dalam
        kategori <SecondaryTextBold>{category}</SecondaryTextBold>
        {!!name && (
          <>
            {' dengan kata cari  '}
            <SecondaryTextBold>{name}</SecondaryTextBold>
            {'  '}
          </>
        )}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    gap: space.sm,
    marginHorizontal: space.lg,
    marginVertical: space.sm,
    padding: space.md,
    borderRadius: radii.md,
    backgroundColor: colors.lightBlue,
  },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: colors.secondary },
});

import { Image, StyleSheet, View } from 'react-native';
import { NumberWithCommas } from '@/basics/format';
import { colors, fonts, PrimaryText, PrimaryTextBold, SecondaryTextMedium, space } from '@/theme';
import type { PointHistoryRow } from '@/types/membership';

/** A receipt that has earned or used points. */
export default function PointMovement({ movement }: { movement: PointHistoryRow }) {
  const { receive_no, createdate, jml_point } = movement;
  const isUse = jml_point < 0;
  const color = { color: isUse ? colors.red : colors.green };
  return (
    <View accessible style={styles.row}>
      <View style={styles.texts}>
        <SecondaryTextMedium>{isUse ? 'Penggunaan Poin' : 'Tambahan Poin'}</SecondaryTextMedium>
        <PrimaryText>{receive_no}</PrimaryText>
        <PrimaryText>{createdate}</PrimaryText>
      </View>
      <Image source={require('@/assets/images/domvela/point_result.webp')} style={styles.icon} />
      <PrimaryTextBold style={[styles.amount, color]}>
        {isUse ? '' : '+'}
        {NumberWithCommas(jml_point)}
        <PrimaryTextBold style={[styles.unit, color]}> Point</PrimaryTextBold>
      </PrimaryTextBold>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingVertical: space.md,
    marginHorizontal: space.lg,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  texts: { flex: 1, gap: space.xs },
  icon: { width: fonts.md, height: fonts.md },
  amount: { fontSize: fonts.md },
  unit: { fontSize: fonts.sm },
});

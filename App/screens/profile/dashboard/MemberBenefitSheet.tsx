import { StyleSheet, View } from 'react-native';
import Icon from '@/components/kit/icon/Icon';
import type { IconName } from '@/components/kit/icon/paths';
import { colors, PrimaryText, SecondaryTextBold, space } from '@/theme';

const benefits: [icon: IconName, title: string, text: string][] = [
  [
    'coin',
    'Poin di setiap belanja',
    'Kumpulkan poin di toko dan aplikasi, lalu tukar dengan voucher.',
  ],
  ['percent', 'Harga khusus member', 'Penawaran yang hanya dapat dilihat oleh member.'],
  ['gift', 'Kejutan ulang tahun', 'Voucher di bulan kelahiran Anda.'],
];

/** Why it is worth being a member. */
export default function MemberBenefitSheet() {
  return (
    <View style={styles.list}>
      {benefits.map(([icon, title, text]) => (
        <View key={title} style={styles.row}>
          <View style={styles.icon}>
            <Icon name={icon} color={colors.tertiary} />
          </View>
          <View style={styles.texts}>
            <SecondaryTextBold style={styles.title}>{title}</SecondaryTextBold>
            <PrimaryText>{text}</PrimaryText>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.xl, padding: space.xl },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.lg },
  icon: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors.lightBlue,
  },
  texts: { flex: 1, gap: space.xs },
  title: { fontSize: 16 },
});

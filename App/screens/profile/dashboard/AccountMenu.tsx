import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import Icon from '@/components/icon/Icon';
import type { IconName } from '@/components/icon/paths';
import { colors, PrimaryText, SecondaryTextBold, shadow, space } from '@/theme';

type Page = 'AddressPage' | 'CreditCardPage' | 'UpdatePassword';

const rows: [page: Page, icon: IconName, title: string, subtitle: string][] = [
  ['AddressPage', 'home', 'Daftar Alamat', 'Atur alamat pengiriman'],
  ['CreditCardPage', 'credit-card', 'Daftar Kartu Kredit / Debit', 'Atur kartu pembayaran'],
  ['UpdatePassword', 'lock', 'Keamanan Akun', 'Ganti Password'],
];

export default function AccountMenu() {
  const navigation = useNavigation();
  return (
    <View style={styles.section}>
      <SecondaryTextBold role="heading" style={styles.heading}>
        Pengaturan Akun
      </SecondaryTextBold>
      <View style={[styles.card, shadow]}>
        {rows.map(([page, icon, title, subtitle], at) => (
          <Pressable
            key={page}
            role="button"
            onPress={() => navigation.navigate(page)}
            style={({ pressed }) => [styles.row, at > 0 && styles.next, pressed && styles.pressed]}
          >
            <View style={styles.icon}>
              <Icon name={icon} size={22} color={colors.domvelaBlue} />
            </View>
            <View style={styles.texts}>
              <SecondaryTextBold style={styles.title}>{title}</SecondaryTextBold>
              <PrimaryText style={styles.subtitle}>{subtitle}</PrimaryText>
            </View>
            <Icon name="chevron-right" size={18} />
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { width: '95%', alignSelf: 'center', gap: space.sm, marginTop: space.xl },
  heading: { marginLeft: space.xs, fontSize: 16 },
  card: { overflow: 'hidden', borderRadius: 15, backgroundColor: 'white' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 64,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
  },
  next: { borderTopWidth: 1, borderTopColor: '#EEF2F6' },
  pressed: { backgroundColor: colors.lightBlue },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.lightBlue,
  },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 14 },
  subtitle: { fontSize: 12 },
});

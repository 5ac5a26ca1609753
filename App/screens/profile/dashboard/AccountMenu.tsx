import { useNavigation } from '@react-navigation/native';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import MenuRow from '@/components/kit/controls/MenuRow';
import { PrimaryText, SecondaryTextBold, shadow, space } from '@/theme';

type Page = 'AddressPage' | 'CreditCardPage' | 'UpdatePassword';

const rows: [page: Page, icon: ImageSourcePropType, title: string, subtitle: string][] = [
  [
    'AddressPage',
    require('@/assets/images/domvela/home_revamp.webp'),
    'Daftar Alamat',
    'Atur alamat pengiriman',
  ],
  [
    'CreditCardPage',
    require('@/assets/images/domvela/card_revamp.webp'),
    'Daftar Kartu Kredit / Debit',
    'Atur kartu pembayaran',
  ],
  [
    'UpdatePassword',
    require('@/assets/images/domvela/lock_revamp.webp'),
    'Keamanan Akun',
    'Ganti Password',
  ],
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
          <MenuRow
            key={page}
            icon={icon}
            onPress={() => navigation.navigate(page)}
            style={at > 0 && styles.next}
          >
            <SecondaryTextBold style={styles.title}>{title}</SecondaryTextBold>
            <PrimaryText style={styles.subtitle}>{subtitle}</PrimaryText>
          </MenuRow>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { width: '95%', alignSelf: 'center', gap: space.sm, marginTop: space.xl },
  heading: { marginLeft: space.xs, fontSize: 16 },
  card: { overflow: 'hidden', borderRadius: 15, backgroundColor: 'white' },
  next: { borderTopWidth: 1, borderTopColor: '#EEF2F6' },
  title: { fontSize: 14 },
  subtitle: { fontSize: 12 },
});

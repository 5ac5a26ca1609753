import { useNavigation } from '@react-navigation/native';
import type { ImageSourcePropType } from 'react-native';
import MenuSection from './MenuSection';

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
    <MenuSection
      title="Pengaturan Akun"
      rows={rows.map(([page, icon, title, subtitle]) => ({
        icon,
        title,
        subtitle,
        onPress: () => navigation.navigate(page),
      }))}
    />
  );
}

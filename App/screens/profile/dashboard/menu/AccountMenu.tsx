import { useNavigation } from '@react-navigation/native';
import MenuSection from './MenuSection';

export default function AccountMenu() {
  const navigation = useNavigation();
  return (
    <MenuSection
      title="Pengaturan Akun"
      rows={[
        {
          icon: require('@/assets/images/domvela/home_revamp.webp'),
          title: 'Daftar Alamat',
          subtitle: 'Atur alamat pengiriman',
          onPress: () => navigation.navigate('AddressPage'),
        },
        {
          icon: require('@/assets/images/domvela/card_revamp.webp'),
          title: 'Daftar Kartu Kredit / Debit',
          subtitle: 'Atur kartu pembayaran',
          onPress: () => navigation.navigate('CreditCardPage'),
        },
        {
          icon: require('@/assets/images/domvela/lock_revamp.webp'),
          title: 'Keamanan Akun',
          subtitle: 'Ganti Password',
          onPress: () => navigation.navigate('UpdatePassword'),
        },
      ]}
    />
  );
}

import { useNavigation } from '@react-navigation/native';
import { memberCards } from '@/components/membership/memberCards';
import { useAppSelector } from '@/store/hooks';
import type { CompanyCode } from '@/types/customer';
import MenuSection from './MenuSection';

const companies = Object.keys(memberCards) as CompanyCode[];

/** The customer's member cards of each company, and the way to connect one. */
export default function MemberCards() {
  const navigation = useNavigation();
  const profile = useAppSelector(({ user }) => user.user);
  const noCardText = profile ? 'Hubungkan kartu Anda' : 'Lihat kartu Anda';
  return (
    <MenuSection
      title="Kartu Member"
      rows={companies.map((company) => ({
        icon: 'credit-card',
        title: memberCards[company].title,
        subtitle: profile?.group?.[company] || noCardText,
        onPress: () => navigation.navigate('MembershipPage', { route: company }),
      }))}
    />
  );
}

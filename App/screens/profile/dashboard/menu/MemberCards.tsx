import { useNavigation } from '@react-navigation/native';
import { memberCards } from '@/components/membership/memberCards';
import { useAppSelector } from '@/store/hooks';
import type { CompanyCode } from '@/types/customer';
import MenuSection from './MenuSection';

const companies = Object.keys(memberCards) as CompanyCode[];

/** The customer's member cards of each company, and the way to connect one. */
export default function MemberCards() {
  const navigation = useNavigation();
  const cards = useAppSelector(({ user }) => user.user?.group);
  return (
    <MenuSection
      title="Kartu Member"
      rows={companies.map((company) => ({
        icon: 'credit-card',
        title: memberCards[company].title,
        subtitle: cards?.[company] || 'Hubungkan kartu Anda',
        onPress: () => navigation.navigate('MembershipPage', { route: company }),
      }))}
    />
  );
}

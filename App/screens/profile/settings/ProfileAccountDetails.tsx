import { StyleSheet, View } from 'react-native';
import { formatDate, fullName } from '@/basics/format';
import Icon from '@/kit/icon/Icon';
import type { IconName } from '@/kit/icon/paths';
import { customerOf } from '@/store/customer';
import { useAppSelector } from '@/store/hooks';
import { colors, PrimaryText, ruledRow, SecondaryTextBold, space } from '@/theme';

const genderOf = (gender?: string | null) => {
  if (!gender) return '';
  return gender === 'male' ? 'Laki-laki' : 'Perempuan';
};

/** The customer's personal data, read-only. */
export default function ProfileAccountDetails() {
  const user = useAppSelector(customerOf);
  const rows: [icon: IconName, label: string, value?: string][] = [
    ['user', 'Nama lengkap', fullName(user)],
    ['mail', 'Alamat email', user?.email],
    ['phone', 'No Telepon', user?.phone],
    ['calendar', 'Tanggal lahir', formatDate(user?.birth_date, 'DD MMM YYYY')],
    ['smile', 'Jenis kelamin', genderOf(user?.gender)],
  ];
  return (
    <View>
      {rows.map(([icon, label, value]) => (
        <View key={label} style={styles.row}>
          <Icon name={icon} size={20} color={colors.domvelaBlue} />
          <PrimaryText style={styles.text}>{label}</PrimaryText>
          <SecondaryTextBold style={[styles.text, styles.value]}>{value}</SecondaryTextBold>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...ruledRow, gap: space.md },
  text: { fontSize: 14, lineHeight: 20 },
  value: { flex: 1, textAlign: 'right' },
});

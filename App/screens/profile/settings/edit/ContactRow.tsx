import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import { colors, PrimaryTextMedium, radii, SecondaryTextMedium, space } from '@/theme';
import VerifiedBadge from '../../VerifiedBadge';

interface Props {
  label: string;
  value?: string;
  /** Undefined for customers without a paid membership, who can't change the contact here. */
  isVerified?: boolean;
  onChange: () => void;
  onVerify: () => void;
}

/** A phone number or e-mail address, and what can be done about it. */
export default function ContactRow({ label, value, isVerified, onChange, onVerify }: Props) {
  return (
    <View>
      <View style={styles.row}>
        <PrimaryTextMedium style={styles.label}>{label}</PrimaryTextMedium>
        {isVerified !== undefined && (
          <>
            <VerifiedBadge isVerified={isVerified} />
            <Button
              small
              kind="text"
              title={isVerified ? 'Ubah' : 'Verifikasi'}
              label={`${isVerified ? 'Ubah' : 'Verifikasi'} ${label}`}
              onPress={isVerified ? onChange : onVerify}
              style={styles.link}
            />
          </>
        )}
      </View>
      <View style={styles.box}>
        <SecondaryTextMedium style={styles.value}>{value || '-'}</SecondaryTextMedium>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm, minHeight: 28 },
  label: { fontSize: 13 },
  link: { minHeight: 44, marginVertical: -8, marginLeft: 'auto', paddingHorizontal: 0 },
  box: {
    justifyContent: 'center',
    minHeight: 48,
    padding: space.md,
    borderRadius: radii.sm,
    backgroundColor: colors.blueBackground,
  },
  value: { fontSize: 16, lineHeight: 22 },
});

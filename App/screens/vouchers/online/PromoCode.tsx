import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import { colors, PrimaryText, PrimaryTextBold, radii, SecondaryTextBold, space } from '@/theme';
import type { OnlineVoucher } from '@/types/voucher';
import ExpiryLine from './ExpiryLine';

interface Props {
  voucher: OnlineVoucher;
  onTerms: () => void;
  onCopy: () => void;
}

/** The code of a promotion, which everybody may use. */
export default function PromoCode({ voucher, onTerms, onCopy }: Props) {
  const { voucher_code, voucher_code_title, promo_description, snk } = voucher;
  return (
    <View style={styles.box}>
      <SecondaryTextBold style={styles.title}>{voucher_code_title}</SecondaryTextBold>
      <PrimaryText style={styles.text}>{promo_description}</PrimaryText>
      <View style={styles.rule} />
      <PrimaryText style={styles.text}>
        Kode Promo: <PrimaryTextBold style={styles.code}>{voucher_code}</PrimaryTextBold>
      </PrimaryText>
      <ExpiryLine date={voucher.expired_date} />
      <View style={styles.buttons}>
        {!!snk && (
          <Button
            small
            kind="outlined"
            title="Syarat & Ketentuan"
            label={`Syarat & Ketentuan ${voucher_code_title}`}
            onPress={onTerms}
          />
        )}
        <Button small title="Salin Kode" label={`Salin Kode ${voucher_code}`} onPress={onCopy} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: space.sm,
    marginHorizontal: space.lg,
    marginVertical: space.xs,
    padding: space.lg,
    borderRadius: radii.md,
    backgroundColor: colors.lightBlue,
  },
  title: { fontSize: 16 },
  text: { fontSize: 14, lineHeight: 20 },
  rule: { height: 1, backgroundColor: 'white' },
  code: { color: 'black' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: space.sm },
});

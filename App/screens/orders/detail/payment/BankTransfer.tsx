import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import { fieldFrame } from '@/kit/controls/fieldFrame';
import { PrimaryText, PrimaryTextBold, SecondaryTextBold, space } from '@/theme';
import type { OrderPayment } from '@/types/order';
import { useCopy } from '../OrderPageContext';

/** The account that the shopper transfers the money to. */
export default function BankTransfer({ payment }: { payment: OrderPayment }) {
  const copy = useCopy();
  const { va_bank = '', va_number = '' } = payment;
  return (
    <View style={styles.block}>
      <PrimaryText>
        Nomor Virtual Account <PrimaryTextBold>{va_bank.toUpperCase()}</PrimaryTextBold> Anda
      </PrimaryText>
      <View style={[fieldFrame, styles.field]}>
        <SecondaryTextBold selectable numberOfLines={1} adjustsFontSizeToFit style={styles.number}>
          {va_number}
        </SecondaryTextBold>
        <Button
          small
          icon="copy"
          title="Salin"
          label="Salin nomor virtual account"
          disabled={!va_number}
          onPress={() => copy(va_number)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.sm },
  field: { paddingVertical: space.sm, paddingRight: space.sm },
  number: { flex: 1, fontSize: 16 },
});

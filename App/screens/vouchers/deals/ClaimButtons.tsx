import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import { ErrorText, space } from '@/theme';
import type { DealsType, VoucherDeal } from '@/types/voucher';
import { vouchersLeftOf } from './quotas';

const FEW = 2;

const kinds = [
  { type: 'online', title: 'Voucher Online', few: 'Stok voucher online sudah hampir habis' },
  { type: 'offline', title: 'Voucher Store', few: 'Stok voucher store sudah hampir habis' },
] as const;

interface Props {
  deal: VoucherDeal;
  disabled: boolean;
  onChoose: (type: DealsType) => void;
}

/** Buttons that claim a voucher for the app or for the stores, with a warning when few are left. */
export default function ClaimButtons({ deal, disabled, onChoose }: Props) {
  const isScarce = (type: DealsType) =>
    vouchersLeftOf(deal, type) > 0 && vouchersLeftOf(deal, type) <= FEW;
  return (
    <>
      <View style={styles.row}>
        {kinds.map(({ type, title }) => (
          <Button
            key={type}
            fullWidth
            title={title}
            disabled={disabled || vouchersLeftOf(deal, type) <= 0}
            onPress={() => onChoose(type)}
            style={styles.button}
          />
        ))}
      </View>
      {kinds.some(({ type }) => isScarce(type)) && (
        <View style={styles.row}>
          {kinds.map(({ type, few }) => (
            <ErrorText key={type} style={styles.warning}>
              {isScarce(type) && few}
            </ErrorText>
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.md },
  button: { flex: 1, paddingHorizontal: space.sm },
  warning: { flex: 1, fontSize: 11, textAlign: 'center' },
});

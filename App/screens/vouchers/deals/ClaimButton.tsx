import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import { ErrorText, space } from '@/theme';
import type { DealsType, VoucherDeal } from '@/types/voucher';
import { leftOf } from './quotas';

const FEW = 2;

interface Props {
  deal: VoucherDeal;
  type: DealsType;
  disabled: boolean;
  onPress: () => void;
}

/** Claims a voucher of one kind, and warns when few are left. */
export default function ClaimButton({ deal, type, disabled, onPress }: Props) {
  const left = leftOf(deal, type);
  const [title, kind] =
    type === 'online' ? ['Voucher Online', 'online'] : ['Voucher Store', 'store'];
  return (
    <View style={styles.place}>
      <Button
        fullWidth
        title={title}
        disabled={disabled || left <= 0}
        onPress={onPress}
        style={styles.button}
      />
      {left > 0 && left <= FEW && (
        <ErrorText style={styles.warning}>Stok voucher {kind} sudah hampir habis</ErrorText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, gap: space.xs },
  button: { paddingHorizontal: space.sm },
  warning: { fontSize: 11, textAlign: 'center' },
});

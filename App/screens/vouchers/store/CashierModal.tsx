import { StyleSheet } from 'react-native';
import DialogCard from '@/kit/modal/DialogCard';
import FadingModal from '@/kit/modal/FadingModal';
import { dimensions, radii, space } from '@/theme';
import type { MemberVoucher } from '@/types/voucher';
import CashierCode from './CashierCode';

interface Props {
  open: boolean;
  /** The dialog still shows the voucher while it fades out. */
  voucher?: MemberVoucher;
  /** Shows the code at once, beside the amount. */
  isDirect?: boolean;
  onClose: () => void;
}

/** Shows the cashier a voucher's worth and code. */
export default function CashierModal({ open, voucher, isDirect = false, onClose }: Props) {
  return (
    <FadingModal
      label="Voucher untuk kasir"
      open={open}
      onRequestClose={onClose}
      style={styles.dim}
    >
      <DialogCard style={styles.card}>
        {voucher && <CashierCode voucher={voucher} isDirect={isDirect} onClose={onClose} />}
      </DialogCard>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  dim: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.9)',
  },
  card: {
    width: dimensions.width * 0.7,
    alignItems: 'center',
    gap: space.md,
    padding: space.lg,
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
});

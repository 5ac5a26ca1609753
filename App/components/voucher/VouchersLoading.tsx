import { StyleSheet } from 'react-native';
import BlocksLoading from '@/kit/loading/BlocksLoading';
import { space } from '@/theme';
import { voucherSize } from './voucherSize';

/** The shape of a list of vouchers while it loads. */
export default function VouchersLoading() {
  return <BlocksLoading height={voucherSize.height} style={styles.list} />;
}

const styles = StyleSheet.create({
  list: { gap: space.sm, paddingVertical: space.xs, paddingHorizontal: space.lg },
});

import { StyleSheet, View } from 'react-native';
import { radii, space } from '@/theme';
import Shimmer from '../kit/loading/Shimmer';
import { voucherSize } from './voucherSize';

const PLACES = ['1', '2', '3', '4'];

/** The shape of a list of vouchers, while it is on its way. */
export default function VouchersLoading() {
  return (
    <View role="progressbar" aria-label="Memuat" style={styles.list}>
      {PLACES.map((place) => (
        <Shimmer key={place} {...voucherSize} radius={radii.md} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { alignItems: 'center', gap: space.sm, paddingVertical: space.xs },
});

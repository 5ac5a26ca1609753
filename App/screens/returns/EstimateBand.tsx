import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { rupiah } from '@/basics/format';
import Loading from '@/kit/loading/Loading';
import FactRow from '@/kit/text/FactRow';
import { type Refund, sumOf } from '@/shop/refund';
import { colors, radii, space } from '@/theme';

interface Props {
  /** Missing while there is no estimate. */
  refund?: Refund;
  isLoading?: boolean;
  onPress: () => void;
  /** For cards with more content below the band. */
  style?: StyleProp<ViewStyle>;
}

/** The blue band with the expected refund. A tap opens the details. */
export default function EstimateBand({ refund, isLoading, onPress, style }: Props) {
  return (
    <Pressable role="button" onPress={onPress} style={[styles.band, style]}>
      <FactRow
        isTotal
        color="white"
        label="Estimasi Pengembalian Dana"
        value={
          isLoading ? (
            <Loading size="small" color="white" style={styles.loading} />
          ) : refund ? (
            rupiah(sumOf(refund))
          ) : (
            'Rp. --'
          )
        }
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // The negative margins make the band as wide as its card.
  band: {
    marginHorizontal: -space.lg,
    marginBottom: -space.lg,
    padding: space.lg,
    borderBottomLeftRadius: radii.md,
    borderBottomRightRadius: radii.md,
    backgroundColor: colors.domvelaBlue,
  },
  loading: { alignSelf: 'flex-end' },
});

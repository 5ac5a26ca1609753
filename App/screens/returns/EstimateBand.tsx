import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Loading from '@/components/kit/loading/Loading';
import FactRow from '@/components/kit/text/FactRow';
import { rupiah } from '@/library/format';
import { type Refund, sumOf } from '@/library/refund';
import { colors, radii, space } from '@/theme';

interface Props {
  /** Missing while nobody knows what comes back. */
  refund?: Refund;
  isLoading?: boolean;
  onPress: () => void;
  /** For a card that goes on below it. */
  style?: StyleProp<ViewStyle>;
}

/** Closes the card of a return: the expected refund, which opens what it is made of. */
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
  // Fills the lower end of its card.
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

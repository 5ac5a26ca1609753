import { StyleSheet, View } from 'react-native';
import Shimmer from '@/kit/loading/Shimmer';
import { space } from '@/theme';

const LINES = [40, 55, 99, 100, 90, 98, 75, 97, 96, 70] as const;

/** The shape of a printed receipt while it loads. */
export default function ReceiptLoading() {
  return (
    <View role="progressbar" accessible aria-label="Memuat" style={styles.receipt}>
      {LINES.map((width) => (
        <Shimmer key={width} width={`${width}%`} height={14} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  receipt: {
    alignSelf: 'center',
    alignItems: 'center',
    gap: space.md,
    width: '70%',
    paddingVertical: space.xl,
  },
});

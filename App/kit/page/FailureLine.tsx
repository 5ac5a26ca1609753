import { StyleSheet, View } from 'react-native';
import { colors, PrimaryText, radii, space } from '@/theme';
import Button from '../controls/Button';

interface Props {
  /** What could not be loaded: "Pilihan pengiriman belum dapat dimuat". */
  text: string;
  onRetry: () => void;
}

/** Stands in for a part of a page that could not be loaded. */
export default function FailureLine({ text, onRetry }: Props) {
  return (
    <View style={styles.line}>
      <PrimaryText role="alert" style={styles.text}>
        {text}
      </PrimaryText>
      <Button small kind="outlined" title="Coba Lagi" onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderRadius: radii.md,
    backgroundColor: colors.notice,
  },
  text: { flex: 1, fontSize: 14, lineHeight: 21 },
});

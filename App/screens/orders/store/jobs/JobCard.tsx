import { Pressable, StyleSheet, View } from 'react-native';
import { colors, PrimaryTextMedium, radii, SecondaryTextMedium, space } from '@/theme';

interface Props {
  noTrans: string;
  status?: string;
  onPress: () => void;
}

/** One delivery order or one installation job, and how far it has come. */
export default function JobCard({ noTrans, status, onPress }: Props) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.card}>
      <View style={styles.half}>
        <PrimaryTextMedium style={styles.text}>Nomor D.O</PrimaryTextMedium>
        <SecondaryTextMedium style={styles.text}>{noTrans}</SecondaryTextMedium>
      </View>
      <View style={styles.half}>
        <PrimaryTextMedium style={[styles.text, styles.end]}>Status</PrimaryTextMedium>
        <SecondaryTextMedium style={[styles.text, styles.end]}>{status}</SecondaryTextMedium>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: space.md,
    padding: space.lg,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
  half: { flex: 1, gap: space.xs },
  text: { fontSize: 15 },
  end: { textAlign: 'right' },
});

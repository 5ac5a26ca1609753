import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import { space } from '@/theme';

interface Props {
  onNo: () => void;
  onYes: () => void;
}

export default function YesNo({ onNo, onYes }: Props) {
  return (
    <View style={styles.row}>
      <Button fullWidth kind="outlined" title="Tidak" onPress={onNo} style={styles.button} />
      <Button fullWidth title="Ya" onPress={onYes} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.md },
  button: { flex: 1 },
});

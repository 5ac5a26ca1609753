import { StyleSheet, View } from 'react-native';
import { space } from '@/theme';
import Shimmer from './Shimmer';

const FIELDS = ['1', '2', '3'];

/** The shape of a form, while the values that it begins with are loading. */
export default function FormLoading() {
  return (
    <View role="progressbar" accessible aria-label="Memuat" style={styles.form}>
      {FIELDS.map((field) => (
        <View key={field} style={styles.field}>
          <Shimmer width="30%" />
          <Shimmer height={48} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.lg },
  field: { gap: space.sm },
});

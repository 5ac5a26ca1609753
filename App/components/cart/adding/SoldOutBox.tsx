import { StyleSheet, View } from 'react-native';
import { PrimaryTextMedium, radii, space } from '@/theme';

/** Shown instead of a button: says why the product can't be bought. */
export default function SoldOutBox({ title, large }: { title: string; large?: boolean }) {
  return (
    <View style={[styles.box, large && styles.large]}>
      <PrimaryTextMedium style={large ? styles.largeText : styles.text}>{title}</PrimaryTextMedium>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 36,
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderColor: '#EEEEEE',
    borderRadius: radii.sm,
  },
  large: { minHeight: 48 },
  text: { fontSize: 12 },
  largeText: { fontSize: 16 },
});

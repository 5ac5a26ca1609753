import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radii, space } from '@/theme';

/** Frames what belongs to one product or one return. */
export default function ReturnCard({ children }: { children: ReactNode }) {
  return <View style={styles.card}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    gap: space.md,
    padding: space.lg,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
});

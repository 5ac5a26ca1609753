import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radii, space } from '@/theme';

/** A light box around what the shopper should know. */
export default function Notice({ children }: { children: ReactNode }) {
  return <View style={styles.box}>{children}</View>;
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    gap: space.xs,
    padding: space.md,
    borderRadius: radii.sm,
    backgroundColor: colors.lightBlue,
  },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Browsers have gestures of their own, so the phone's layer isn't loaded. */
export default function NativeRoot({ children }: { children: ReactNode }) {
  return <View style={styles.all}>{children}</View>;
}

const styles = StyleSheet.create({ all: { flex: 1 } });

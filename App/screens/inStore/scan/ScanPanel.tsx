import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { radii, shadow, space } from '@/theme';

/** The white panel below the camera. It also covers the safe area at the end of the page. */
export default function ScanPanel({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      style={[styles.panel, shadow, { marginBottom: -bottom, paddingBottom: bottom + space.lg }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: space.md,
    marginTop: -radii.lg,
    padding: space.lg,
    borderTopLeftRadius: radii.lg,
    borderTopRightRadius: radii.lg,
    backgroundColor: 'white',
  },
});

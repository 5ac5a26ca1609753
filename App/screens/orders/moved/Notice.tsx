import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radii, space } from '@/theme';

/** A question or a message about the order, with what can be done. */
export default function Notice({ children }: { children: ReactNode }) {
  return <View style={styles.notice}>{children}</View>;
}

const styles = StyleSheet.create({
  notice: {
    gap: space.md,
    padding: space.lg,
    borderRadius: radii.md,
    backgroundColor: colors.lightBlue,
  },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
});

/** How its texts look. */
export const noticeText = styles.text;

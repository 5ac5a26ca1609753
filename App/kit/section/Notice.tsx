import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radii, space } from '@/theme';

/** A light box around what the shopper should know, and what can be done about it. */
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

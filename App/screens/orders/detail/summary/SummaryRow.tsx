import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryText, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';

interface Props {
  label: string;
  value: ReactNode;
  /** The sum of what stands above it. */
  isTotal?: boolean;
}

/** What something is called, and what it is. */
export default function SummaryRow({ label, value, isTotal }: Props) {
  const Value = isTotal ? SecondaryTextBold : SecondaryTextMedium;
  return (
    <View style={styles.row}>
      <PrimaryText style={styles.text}>{label}</PrimaryText>
      <Value style={[styles.text, styles.value, isTotal && styles.total]}>{value}</Value>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  text: { fontSize: 14, lineHeight: 20 },
  value: { flex: 1, textAlign: 'right' },
  total: { fontSize: 16 },
});

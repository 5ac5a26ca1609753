import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryText, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';

interface Props {
  label: string;
  /** A text, or what stands in its place. */
  value: ReactNode;
  /** The sum of what stands above it. */
  isTotal?: boolean;
  color?: string;
}

/**
 * A label and its value, which stands below the label where both don't fit into one line. Screen
 * readers read both at once.
 */
export default function FactRow({ label, value, isTotal, color }: Props) {
  const Value = isTotal ? SecondaryTextBold : SecondaryTextMedium;
  const tint = color && { color };
  return (
    <View accessible={typeof value === 'string'} style={styles.row}>
      <PrimaryText style={[styles.text, styles.label, tint]}>{label}</PrimaryText>
      {typeof value === 'string' ? (
        <Value style={[styles.text, styles.value, isTotal && styles.total, tint]}>{value}</Value>
      ) : (
        <View style={styles.value}>{value}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.md },
  text: { fontSize: 14, lineHeight: 20 },
  label: { flexShrink: 1 },
  value: { flexGrow: 1, flexShrink: 1, textAlign: 'right' },
  total: { fontSize: 16 },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryTextMedium, space } from '@/theme';

interface Props {
  /** Screen readers get the label from the field itself. */
  label?: string;
  children: ReactNode;
}

/** A field below its name. */
export default function LabeledField({ label, children }: Props) {
  return (
    <View style={styles.field}>
      {!!label && (
        <PrimaryTextMedium aria-hidden style={styles.label}>
          {label}
        </PrimaryTextMedium>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: space.xs },
  label: { fontSize: 13 },
});

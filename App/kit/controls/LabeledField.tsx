import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryTextMedium, space } from '@/theme';

interface Props {
  label?: string;
  /** Screen readers hear the label: the field is a mere text, which doesn't name itself. */
  isSaid?: boolean;
  children: ReactNode;
}

/** A field below its name. */
export default function LabeledField({ label, isSaid = false, children }: Props) {
  return (
    <View style={styles.field}>
      {!!label && (
        <PrimaryTextMedium aria-hidden={!isSaid} style={styles.label}>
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

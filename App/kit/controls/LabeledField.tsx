import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryTextMedium, space } from '@/theme';

interface Props {
  label?: string;
  /** The id by which the field refers to its label. */
  labelId?: string;
  /**
   * Screen readers read the label. Only for a field whose own name they don't read: a mere text,
   * or a group on phones.
   */
  isSaid?: boolean;
  children: ReactNode;
}

/** A field below its name. */
export default function LabeledField({ label, labelId, isSaid = false, children }: Props) {
  return (
    <View style={styles.field}>
      {!!label && (
        <PrimaryTextMedium nativeID={labelId} aria-hidden={!isSaid} style={styles.label}>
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

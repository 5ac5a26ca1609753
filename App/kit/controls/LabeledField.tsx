import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryTextMedium, space } from '@/theme';

interface Props {
  label?: string;
  /** By which the field knows the label. */
  labelId?: string;
  /**
   * Screen readers hear the label, because nothing in the field is called the same: it is a mere text, or
   * a group, whose name phones don't say.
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

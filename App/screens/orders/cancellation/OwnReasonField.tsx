import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import TextField from '@/kit/controls/TextField';
import { bringIntoSight } from '@/platform/bringIntoSight';
import { colors, ErrorText, PrimaryText, space } from '@/theme';

export const MAX_LENGTH = 300;

interface Props {
  value: string;
  onChange: (text: string) => void;
}

/** A field for a reason in the shopper's own words, with a count of its characters. */
export default function OwnReasonField({ value, onChange }: Props) {
  const isFull = value.length >= MAX_LENGTH;
  const field = useRef<ViewInstance>(null);
  return (
    // On a low screen the field opens out of sight, so it is scrolled into view.
    <View
      ref={field}
      onLayout={() => field.current && bringIntoSight(field.current)}
      style={styles.field}
    >
      <TextField
        label="Alasan pembatalan pesanan Anda"
        labelInside
        multiline
        maxLength={MAX_LENGTH}
        value={value}
        onChangeText={onChange}
      />
      <View style={styles.foot}>
        <ErrorText role="status" style={styles.text}>
          {isFull && 'Karakter sudah mencapai limit'}
        </ErrorText>
        <PrimaryText
          style={[styles.text, isFull && styles.full]}
        >{`${value.length}/${MAX_LENGTH}`}</PrimaryText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: space.xs },
  foot: { flexDirection: 'row', justifyContent: 'space-between' },
  text: { fontSize: 12 },
  full: { color: colors.error },
});

import { useState } from 'react';
import { StyleSheet } from 'react-native';
import TextField from '@/components/kit/controls/TextField';
import { NumberFormat, NumberWithCommas } from '@/library/format';
import { PrimaryText } from '@/theme';

interface Props {
  label: string;
  placeholder: string;
  /** Whole rupiah as digits. */
  value: string;
  onChange: (value: string) => void;
}

/**
 * Parts the thousands while an amount is typed at its end. A correction further in stays as it is
 * typed until the field is left: another text would send the cursor to the end.
 */
export default function PriceField({ label, placeholder, value, onChange }: Props) {
  const [corrected, setCorrected] = useState('');
  const shown =
    corrected && NumberFormat(corrected) === value ? corrected : NumberWithCommas(value);
  return (
    <TextField
      label={label}
      placeholder={placeholder}
      start={<PrimaryText style={styles.currency}>{' Rp '}</PrimaryText>}
      inputMode="numeric"
      returnKeyType="done"
      value={shown}
      onChangeText={(text) => {
        const isAtEnd = text.startsWith(shown) || shown.startsWith(text);
        setCorrected(isAtEnd ? '' : text);
        onChange(NumberFormat(text));
      }}
      onBlur={() => setCorrected('')}
    />
  );
}

const styles = StyleSheet.create({ currency: { fontSize: 14 } });

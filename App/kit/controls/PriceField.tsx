import { useState } from 'react';
import { NumberFormat, NumberWithCommas } from '@/basics/format';
import { PrimaryText } from '@/theme';
import TextField from './TextField';

interface Props {
  label: string;
  placeholder: string;
  /** Whole rupiah as digits. */
  value: string;
  onChange: (value: string) => void;
}

/**
 * Adds thousands separators while the shopper types at the end of the amount. A correction in the
 * middle stays as typed until the field loses focus: changing the text would move the cursor to the
 * end.
 */
export default function PriceField({ label, placeholder, value, onChange }: Props) {
  const [correctedText, setCorrectedText] = useState('');
  const shownText =
    correctedText && NumberFormat(correctedText) === value
      ? correctedText
      : NumberWithCommas(value);
  return (
    <TextField
      label={label}
      placeholder={placeholder}
      start={<PrimaryText>{' Rp '}</PrimaryText>}
      inputMode="numeric"
      returnKeyType="done"
      value={shownText}
      onChangeText={(text) => {
        const isAtEnd = text.startsWith(shownText) || shownText.startsWith(text);
        setCorrectedText(isAtEnd ? '' : text);
        onChange(NumberFormat(text));
      }}
      onBlur={() => setCorrectedText('')}
    />
  );
}

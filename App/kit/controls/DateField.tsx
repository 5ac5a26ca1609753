import { StyleSheet } from 'react-native';
import { DateParser } from '@/basics/format';
import DatePicker from '@/platform/DatePicker';
import { colors, SecondaryTextMedium } from '@/theme';
import Icon from '../icon/Icon';
import { fieldFrame } from './fieldFrame';
import LabeledField from './LabeledField';

interface Props {
  label: string;
  /** "1990-05-17" */
  value: string;
  min?: string;
  max?: string;
  onChange: (day: string) => void;
}

/** A day of the calendar, chosen with the phone's or browser's own picker. */
export default function DateField({ label, value, min, max, onChange }: Props) {
  const day = DateParser(value);
  return (
    <LabeledField label={label}>
      <DatePicker
        label={`${label}: ${day}`}
        value={value}
        min={min}
        max={max}
        onChange={onChange}
        style={fieldFrame}
      >
        <SecondaryTextMedium aria-hidden style={styles.day}>
          {day}
        </SecondaryTextMedium>
        <Icon name="calendar" size={20} color={colors.secondary} />
      </DatePicker>
    </LabeledField>
  );
}

const styles = StyleSheet.create({
  day: { flex: 1, fontSize: 16 },
});

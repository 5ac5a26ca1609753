import { StyleSheet, View } from 'react-native';
import { DateParser } from '@/library/format';
import DatePicker from '@/platform/DatePicker';
import { colors, PrimaryTextMedium, SecondaryTextMedium, space } from '@/theme';
import Icon from '../icon/Icon';
import { fieldFrame } from './fieldFrame';

interface Props {
  label: string;
  /** "1990-05-17" */
  value: string;
  max?: string;
  onChange: (day: string) => void;
}

/** A day of the calendar, chosen with the phone's or browser's own picker. */
export default function DateField({ label, value, max, onChange }: Props) {
  const day = DateParser(value);
  return (
    <View style={styles.field}>
      <PrimaryTextMedium aria-hidden style={styles.label}>
        {label}
      </PrimaryTextMedium>
      <DatePicker
        label={`${label}: ${day}`}
        value={value}
        max={max}
        onChange={onChange}
        style={fieldFrame}
      >
        <SecondaryTextMedium aria-hidden style={styles.day}>
          {day}
        </SecondaryTextMedium>
        <Icon name="calendar" size={20} color={colors.secondary} />
      </DatePicker>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: space.xs },
  label: { fontSize: 13 },
  day: { flex: 1, fontSize: 16 },
});

import DateTimePicker from '@react-native-community/datetimepicker';
import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { Keyboard, Pressable, View, type ViewInstance } from 'react-native';
import { bringIntoSight } from './bringIntoSight';
import type { DatePickerProps } from './datePickerProps';
import { deviceDetails } from './deviceDetails';

/** At noon, a change to summer time can't move the date to another day. */
const noonOf = (day: string) => new Date(`${day}T12:00`);

/** Given a last day but no first one, Android's dialog jumps to 1970 from each earlier day. */
const FIRST_DAY = '1900-01-01';

/** Android shows a dialog; an iPhone a wheel below the field, until the next tap on the field. */
export default function DatePicker({
  value,
  min = FIRST_DAY,
  max,
  label,
  onChange,
  style,
  children,
}: DatePickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  const wheel = useRef<ViewInstance>(null);
  return (
    <>
      <Pressable
        role="button"
        aria-label={label}
        aria-expanded={isOpen}
        onPress={() => {
          Keyboard.dismiss();
          setIsOpen(!isOpen);
        }}
        style={style}
      >
        {children}
      </Pressable>
      {isOpen && (
        // The wheel opens below the field, where the page may have to scroll.
        <View ref={wheel} onLayout={() => wheel.current && bringIntoSight(wheel.current)}>
          <DateTimePicker
            mode="date"
            display="spinner"
            locale="id"
            value={noonOf(value)}
            minimumDate={noonOf(min)}
            maximumDate={max ? noonOf(max) : undefined}
            onValueChange={(_, date) => {
              if (deviceDetails.system === 'android') setIsOpen(false);
              onChange(dayjs(date).format('YYYY-MM-DD'));
            }}
            onDismiss={() => setIsOpen(false)}
          />
        </View>
      )}
    </>
  );
}

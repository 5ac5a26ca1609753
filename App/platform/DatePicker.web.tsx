import { type MouseEvent, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { DatePickerProps } from './datePickerProps';

/** Not every browser opens its calendar at a tap on the text of the input. */
function openCalendar({ currentTarget }: MouseEvent<HTMLInputElement>) {
  try {
    currentTarget.showPicker();
  } catch {
    // The day can be typed.
  }
}

/** The browser's own date input lies unseen over the field. */
export default function DatePicker({
  value,
  min,
  max,
  label,
  onChange,
  style,
  children,
}: DatePickerProps) {
  const [isFocused, setIsFocused] = useState(false);
  // Uncontrolled: React mustn't overwrite a date while its year is typed digit by digit.
  const input = useRef<HTMLInputElement>(null);
  useEffect(() => {
    if (input.current && input.current.value !== value) input.current.value = value;
  }, [value]);
  return (
    <View style={[style, isFocused && { outlineStyle: 'solid', outlineWidth: 2 }]}>
      {children}
      <input
        ref={input}
        type="date"
        aria-label={label}
        defaultValue={value}
        min={min}
        max={max}
        onClick={openCalendar}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onChange={({ currentTarget }) => {
          if (currentTarget.value && currentTarget.validity.valid) onChange(currentTarget.value);
        }}
        style={{
          position: 'absolute',
          inset: 0,
          width: '100%',
          height: '100%',
          fontSize: 16,
          opacity: 0,
          cursor: 'pointer',
        }}
      />
    </View>
  );
}

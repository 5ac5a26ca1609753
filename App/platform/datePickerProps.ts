import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface DatePickerProps {
  /** A day of the calendar, "1990-05-17": the same one in every time zone. */
  value: string;
  /** The first and the last day that can be chosen. */
  min?: string;
  max?: string;
  /** What a screen reader says. */
  label: string;
  onChange: (day: string) => void;
  style?: StyleProp<ViewStyle>;
  /** What the field shows; a tap on it leads to the picker. */
  children?: ReactNode;
}

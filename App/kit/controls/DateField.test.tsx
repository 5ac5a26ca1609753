import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import DateField from './DateField';

function Birthday() {
  const [day, setDay] = useState('1990-05-17');
  return <DateField label="Tanggal Lahir" value={day} onChange={setDay} />;
}

test.each([
  ['in the first minute', 0, 1],
  ['in the last minute', 23, 59],
])('a day that the phone names %s stays that day', (_, hours, minutes) => {
  render(<Birthday />);
  fireEvent.press(screen.getByRole('button', { name: 'Tanggal Lahir: 17 Mei 1990' }));
  const picker = screen.UNSAFE_getByType('DateTimePicker' as never);
  expect(picker.props.value.getDate()).toBe(17);
  fireEvent(picker, 'valueChange', {}, new Date(1991, 11, 31, hours, minutes));
  screen.getByRole('button', { name: 'Tanggal Lahir: 31 Desember 1991' });
});

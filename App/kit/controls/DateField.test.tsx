import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { bringIntoSight } from '@/platform/bringIntoSight';
import DateField from './DateField';

jest.mock('@/platform/bringIntoSight');

function Birthday() {
  const [day, setDay] = useState('1990-05-17');
  return <DateField label="Tanggal Lahir" value={day} onChange={setDay} />;
}

test.each([
  ['in the first minute', 0, 1],
  ['in the last minute', 23, 59],
])('a day that the picker returns %s stays that day', (_, hours, minutes) => {
  render(<Birthday />);
  fireEvent.press(screen.getByRole('button', { name: 'Tanggal Lahir: 17 Mei 1990' }));
  const picker = screen.UNSAFE_getByType('DateTimePicker' as never);
  expect(picker.props.value.getDate()).toBe(17);
  fireEvent(picker, 'valueChange', {}, new Date(1991, 11, 31, hours, minutes));
  screen.getByRole('button', { name: 'Tanggal Lahir: 31 Desember 1991' });
});

test('a birthday before 1970 can be chosen, also where the picker begins in 1970 by default', () => {
  render(
    <DateField label="Tanggal Lahir" value="1965-08-17" max="2026-01-01" onChange={() => {}} />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Tanggal Lahir: 17 Agustus 1965' }));
  const { minimumDate = new Date(0) } = screen.UNSAFE_getByType('DateTimePicker' as never).props;
  expect(minimumDate.getFullYear()).toBeLessThan(1920);
});

test('the page scrolls to the wheel that an iPhone opens below the field', () => {
  render(<Birthday />);
  fireEvent.press(screen.getByRole('button', { name: 'Tanggal Lahir: 17 Mei 1990' }));
  fireEvent(screen.UNSAFE_getByType('DateTimePicker' as never), 'layout');
  expect(bringIntoSight).toHaveBeenCalledTimes(1);
});

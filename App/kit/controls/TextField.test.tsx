import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import TextField from './TextField';

const mockBringIntoSight = jest.fn();
jest.mock('@/platform/bringIntoSight', () => ({ bringIntoSight: () => mockBringIntoSight() }));

type Props = Partial<ComponentProps<typeof TextField>>;

function Form({ onChangeText, ...props }: Props) {
  const [value, setValue] = useState(props.value ?? '');
  return (
    <TextField
      label="Isian"
      {...props}
      value={value}
      onChangeText={(text) => {
        setValue(text);
        onChangeText?.(text);
      }}
    />
  );
}

const code: Props = { takes: 'digits', maxLength: 6 };
const phone: Props = { inputMode: 'tel', maxLength: 14 };

test.each<[Props, typed: string, reported: string, shown: string | null]>([
  [code, '123 456', '123456', null],
  [code, 'Kode Anda 123456, berlaku 5 menit', '123456', null],
  [{ ...code, value: '111222' }, '111222123456', '123456', null],
  [{ ...code, value: '111222' }, '123456111222', '123456', null],
  [{ ...code, value: '111222' }, '111 987 654222', '987654', null],
  [{ takes: 'digits', maxLength: 16 }, '3173 0145 0590 0001', '3173014505900001', null],
  [{ takes: 'digits', maxLength: 5 }, ' 11620', '11620', null],
  [{ takes: 'code', maxLength: 10 }, 'NDR 0001 002', 'NDR0001002', 'NDR 0001 002'],
  [phone, '+62 812-3456-7890', '081234567890', null],
  [phone, '+62 812-3456-', '+62 812-3456-', '+62 812-3456-'],
  [phone, '0812345678901234', '08123456789012', null],
  [{ ...phone, value: '08123456789012' }, '081293456789012', '08123456789012', null],
  [{}, 'Rina\u00a0 Ayu ', 'Rina Ayu', 'Rina\u00a0 Ayu '],
  [
    { multiline: true },
    '\u202aJl. Melati 4\nRT 01 \u202c',
    'Jl. Melati 4\nRT 01',
    '\u202aJl. Melati 4\nRT 01 \u202c',
  ],
  [{ secure: true }, ' rumah ', ' rumah ', ' rumah '],
])('a field with %j reports "%s" as "%s"', (props, typedText, reportedText, shownText) => {
  const onChangeText = jest.fn();
  render(<Form {...props} onChangeText={onChangeText} />);
  const field = screen.getByLabelText('Isian');
  // Phones and browsers cut a paste at the field's own limit.
  fireEvent.changeText(field, typedText.slice(0, field.props.maxLength));
  expect(onChangeText).toHaveBeenLastCalledWith(reportedText);
  expect(screen.getByLabelText('Isian').props.value).toBe(shownText ?? reportedText);
});

test('a digit that a full field ignores is no change: the message about a wrong code stays', () => {
  const onChangeText = jest.fn();
  render(<Form {...code} value="111222" onChangeText={onChangeText} />);
  const field = screen.getByLabelText('Isian');
  for (const typedText of ['1112223', '9111222']) fireEvent.changeText(field, typedText);
  expect(onChangeText).not.toHaveBeenCalled();
  expect(field).toHaveProp('value', '111222');
});

test('a place or a brand is searched as it was typed, not as the phone would correct it', () => {
  render(<Form enterKeyHint="search" />);
  expect(screen.getByLabelText('Isian').props.autoCorrect).toBe(false);
});

test('the page scrolls to a field when its error appears, but not with each render', () => {
  const { rerender } = render(<Form />);
  expect(mockBringIntoSight).not.toHaveBeenCalled();
  rerender(<Form error="Nama tidak valid" />);
  rerender(<Form error="Nama tidak valid" maxLength={20} />);
  expect(mockBringIntoSight).toHaveBeenCalledTimes(1);
});

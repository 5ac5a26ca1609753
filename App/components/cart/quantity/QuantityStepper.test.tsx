import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import QuantityStepper from './QuantityStepper';

function Line() {
  const [quantity, setQuantity] = useState(4);
  return (
    <QuantityStepper
      maxStock={12}
      quantity={quantity}
      changeQuantity={({ qty }) => setQuantity(qty)}
    />
  );
}

test('typed text stays until the shopper leaves the field; a button continues from the last quantity', () => {
  render(<Line />);
  const field = screen.getByLabelText('Jumlah barang');
  const valueAfter = (text: string) => {
    fireEvent.changeText(field, text);
    return field.props.value;
  };
  // The shopper replaces 4 with 10, and 10 with 11.
  expect(['', '1', '10', '0', '110', '11', '1x'].map(valueAfter)).toEqual([
    '',
    '1',
    '10',
    '0',
    '110',
    '11',
    '11',
  ]);
  fireEvent.press(screen.getByLabelText('Kurangi jumlah'));
  expect(field.props.value).toBe('10');

  expect(valueAfter('20')).toBe('20');
  fireEvent(field, 'blur');
  expect(field.props.value).toBe('12');
  // The back key of an Android phone closes the keyboard, but leaves the focus in the field.
  expect(valueAfter('30')).toBe('30');
  act(() => DeviceEventEmitter.emit('keyboardDidHide'));
  expect(field.props.value).toBe('12');
  fireEvent.changeText(field, '');
  fireEvent.press(screen.getByLabelText('Tambah jumlah'));
  expect(field.props.value).toBe('2');
});

test('a refused quantity leaves the field, even if that still has the focus', () => {
  const stepper = (quantity: number) => (
    <QuantityStepper quantity={quantity} changeQuantity={() => {}} />
  );
  render(stepper(2));
  const field = screen.getByLabelText('Jumlah barang');
  fireEvent.changeText(field, '03');
  screen.rerender(stepper(3));
  expect(field.props.value).toBe('03');
  screen.rerender(stepper(2));
  expect(field.props.value).toBe('2');
});

test('each tap counts, even if a slow phone reports several at once', () => {
  render(<Line />);
  const tap = (name: string, times: number) =>
    act(() => {
      for (let tap = 0; tap < times; tap += 1) fireEvent.press(screen.getByLabelText(name));
    });
  const field = screen.getByLabelText('Jumlah barang');
  tap('Tambah jumlah', 3);
  expect(field.props.value).toBe('7');
  tap('Kurangi jumlah', 9);
  expect(field.props.value).toBe('1');
});

test.each(['isStamp', 'isFlashSale', 'isDigitalProduct'])(
  'the buttons are disabled for a line with a fixed quantity: %s',
  (prop) => {
    render(<QuantityStepper quantity={2} changeQuantity={() => {}} {...{ [prop]: true }} />);
    for (const name of ['Kurangi jumlah', 'Tambah jumlah'])
      screen.getByRole('button', { name, disabled: true });
  },
);

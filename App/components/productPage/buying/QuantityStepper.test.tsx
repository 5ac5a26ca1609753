import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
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

test('the field shows the quantity also when a button changes it while the field is open', () => {
  render(<Line />);
  const field = screen.getByLabelText('Jumlah barang');
  fireEvent.changeText(field, '');
  expect(field.props.value).toBe('');
  fireEvent.changeText(field, '20');
  expect(field.props.value).toBe('12');
  fireEvent.press(screen.getByLabelText('Kurangi jumlah'));
  expect(field.props.value).toBe('11');
  fireEvent.changeText(field, '');
  fireEvent.press(screen.getByLabelText('Tambah jumlah'));
  expect(field.props.value).toBe('2');
});

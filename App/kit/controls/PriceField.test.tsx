import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import PriceField from './PriceField';

function Form() {
  const [value, setValue] = useState('1234567');
  return <PriceField label="Minimum" placeholder="minimum" value={value} onChange={setValue} />;
}

test('a correction inside an amount leaves the text, and so the cursor, alone until the end', () => {
  render(<Form />);
  const field = screen.getByLabelText('Minimum');
  const readText = () => field.props.value;
  fireEvent.changeText(field, '1.234.5678');
  expect(readText()).toBe('12.345.678');
  fireEvent.changeText(field, '12.45.678');
  expect(readText()).toBe('12.45.678');
  fireEvent(field, 'blur');
  expect(readText()).toBe('1.245.678');
});

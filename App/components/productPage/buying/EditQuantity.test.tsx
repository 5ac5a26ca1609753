import { render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import ContextProvider from '@/kit/context/PageContext';
import EditQuantity from './EditQuantity';

function ProductPage({ stock }: { stock: number }) {
  const [choice, setParentState] = useState({ quantity: 20 });
  const page = { ...choice, setParentState, maxStock: { max_stock: stock }, callSnackbar() {} };
  return (
    <ContextProvider value={page}>
      <EditQuantity />
    </ContextProvider>
  );
}

test('a variant with fewer pieces than were chosen lowers the quantity to its stock', () => {
  const { rerender } = render(<ProductPage stock={30} />);
  const field = screen.getByLabelText('Jumlah barang');
  expect(field.props.value).toBe('20');
  rerender(<ProductPage stock={5} />);
  expect(field.props.value).toBe('5');
});

import { render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import ContextProvider from '@/kit/context/PageContext';
import { InFront } from '@/kit/page/useInFront';
import EditQuantity from './EditQuantity';

function ProductPage({ stock, isBelow = false }: { stock: number; isBelow?: boolean }) {
  const [choice, setParentState] = useState({ quantity: 20 });
  const page = { ...choice, setParentState, maxStock: { max_stock: stock }, callSnackbar() {} };
  return (
    <InFront.Provider value={!isBelow}>
      <ContextProvider value={page}>
        <EditQuantity />
      </ContextProvider>
    </InFront.Provider>
  );
}

test('a variant with fewer pieces than were chosen lowers the quantity of the page in front', () => {
  const { rerender } = render(<ProductPage stock={30} />);
  const field = screen.getByLabelText('Jumlah barang');
  expect(field.props.value).toBe('20');
  rerender(<ProductPage stock={5} isBelow />);
  expect(field.props.value).toBe('20');
  rerender(<ProductPage stock={5} />);
  expect(field.props.value).toBe('5');
});

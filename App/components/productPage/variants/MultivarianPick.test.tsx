import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import ContextProvider from '@/kit/context/PageContext';
import { products } from '../../../../backend/catalogue';
import MultivarianPick from './MultivarianPick';

const payload = products.find(({ url_key }) => url_key.startsWith('nayaka-alva-kabinet-tv'));

function ProductPage() {
  const [choice, setParentState] = useState({ activeVariant: payload?.variants[0] });
  return (
    <ContextProvider value={{ payload, ...choice, setParentState }}>
      <MultivarianPick />
    </ContextProvider>
  );
}

test('a colour and a size are both chosen when a slow phone reports the two taps at once', () => {
  render(<ProductPage />);
  const names = ['Cokelat', '160 cm'];
  act(() => {
    for (const name of names) fireEvent.press(screen.getByRole('radio', { name }));
  });
  for (const name of names) screen.getByRole('radio', { name, checked: true });
});

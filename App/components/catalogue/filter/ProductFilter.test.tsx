import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '../../../../scripts/test/appStore';
import ProductFilter from './ProductFilter';

const { backend, store } = createTestStore();

test('a list that has no brands, colours and promotions is no failure', async () => {
  await backend.rule({ path: '/api/domvela/product/navigationfilters', status: 404 });
  render(
    <Provider store={store}>
      <ProductFilter />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Filter' }));
  await screen.findByRole('button', { name: 'Terapkan' });
  expect(screen.queryByRole('button', { name: 'Coba Lagi' })).toBeNull();
});

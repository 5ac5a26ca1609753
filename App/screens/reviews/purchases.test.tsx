import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '../../../scripts/test/appStore';
import PurchaseList from './PurchaseList';

const { backend, store } = createTestStore();

test('purchases of which little is known are all listed, and their reviews can be changed', async () => {
  const group = (store_name: string, color: string, invoice_no?: string) => ({
    store_name,
    review_service: invoice_no && { invoice_no },
    review_products: [{ product_name: `Kursi ${color}` }],
  });
  const reviews = [
    group('Bandung', 'Putih'),
    group('Bandung', 'Biru'),
    group('Bandung', 'Biru', 'INV2'),
    group('Bogor', 'Biru'),
  ];
  await backend.rule({
    path: '/reviews/wapi-review/customer/products',
    body: { error: null, data: { for: 'history', total: 4, reviews } },
  });
  render(
    <Provider store={store}>
      <PurchaseList reviewed={1} onOpen={jest.fn()} />
    </Provider>,
  );
  expect(await screen.findAllByText('Perbarui Ulasan')).toHaveLength(4);
  expect(screen.getAllByText(/^Kursi/)).toHaveLength(4);
});

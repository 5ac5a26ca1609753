import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '../../../../scripts/test/appStore';
import { turnApp } from '../../../../scripts/test/turnApp';
import OfficialStore from './OfficialStore';

const { backend, store } = createTestStore();

/** The back end answers once with these stores, whose only product has this price. */
function setStores(titles: string[], price: number) {
  const variants = [{ sku: '1', prices: [{ price, special_price: 0 }] }];
  const products = [{ name: 'Ranjang', url_key: 'ranjang.html', variants }];
  const body = { error: null, data: titles.map((title) => ({ title, products })) };
  return backend.rule({ path: '/api/domvela/inspirations/promotions', times: 1, body });
}

test('a shopper who returns to the app sees the new prices of the chosen store', async () => {
  await setStores(['Klom', 'Brix'], 2_000_000);
  render(
    <Provider store={store}>
      <OfficialStore />
    </Provider>,
  );
  fireEvent.press(await screen.findByRole('tab', { name: 'Brix' }));
  screen.getByText(/2\.000\.000/);

  await turnApp('background');
  await setStores(['Brix'], 3_000_000);
  const { now } = Date;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  await turnApp('active');
  await screen.findByText(/3\.000\.000/);
  screen.getByRole('button', { name: 'Lihat Semua Produk Brix' });
});

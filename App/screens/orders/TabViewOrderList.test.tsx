import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { OrderTabParams } from '@/navigation/params';
import { storeReducer } from '@/store/records';
import TabViewOrderList from './TabViewOrderList';

test('a link to the orders shows them, though another tab was open last', () => {
  const store = legacy_createStore(storeReducer);
  const page = (params?: OrderTabParams) => (
    <Provider store={store}>
      <TabViewOrderList params={params} />
    </Provider>
  );
  const expectTab = (name: string) => screen.getByRole('tab', { name, selected: true });
  const { rerender } = render(page({ index: 2 }));
  expectTab('Cek Struk');
  // The tab bar passes no parameters.
  rerender(page());
  expectTab('Cek Struk');
  rerender(page({ data: { from: 'Confirmation' } }));
  expectTab('Pesanan Online');
});

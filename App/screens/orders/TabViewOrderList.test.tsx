import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { OrderTabParams } from '@/navigation/params';
import { combined } from '@/store/records';
import TabViewOrderList from './TabViewOrderList';

test('who is led to the orders finds them, though another tab was open last', () => {
  const store = legacy_createStore(combined);
  const page = (params?: OrderTabParams) => (
    <Provider store={store}>
      <TabViewOrderList params={params} />
    </Provider>
  );
  const expectTab = (name: string) => screen.getByRole('tab', { name, selected: true });
  const { rerender } = render(page({ index: 2 }));
  expectTab('Cek Struk');
  // The tab bar brings no parameters.
  rerender(page());
  expectTab('Cek Struk');
  rerender(page({ data: { from: 'Confirmation' } }));
  expectTab('Pesanan Online');
});

import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import * as NavigationService from '@/navigation/NavigationService';
import { storeReducer } from '@/store/records';
import type { CartItem } from '@/types/cart';
import { cartCount, homeCartCount } from './cartCount';
import HeaderComponent from './HeaderComponent';
import type { HeaderProps } from './headerProps';

jest.mock('@/navigation/NavigationService');

const store = legacy_createStore(storeReducer);
const navigationMock = jest.mocked(NavigationService);
const renderHeader = (props: HeaderProps) =>
  render(
    <Provider store={store}>
      <HeaderComponent {...props} />
    </Provider>,
  );
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const names = () => screen.getAllByRole('button').map((button) => button.props.accessibilityLabel);

beforeEach(() => jest.clearAllMocks());

test.each<[string, HeaderProps, string[]]>([
  ['back before home', { back: true, home: true }, ['Kembali']],
  ['the search entry before the title', { search: '', pageName: 'Sofa' }, ['Cari di Domvela']],
  ['the cart before close', { cartIcon: true, close: true }, ['Keranjang, 0 barang']],
  ['refresh before wishlist', { refresh: true, wishlist: true, filter: true }, ['Muat ulang']],
])('each region shows one thing: %s', (_, props, expected) => {
  renderHeader(props);
  expect(names()).toEqual(expected);
});

test.each([
  [{ total_qty: 5, total_qty_item: 2 }, 5, 2],
  [{ total_qty_item: 0 }, 0, 0],
  [{ total_qty: 4 }, 4, 4],
  [{}, 3, 3],
])('the badges count a cart with %j as %i, and as %i on the home tab', (totals, count, onHome) => {
  const items = [{ qty_ordered: '1' }, { qty_ordered: 2 }] as CartItem[];
  const data = { minicart_id: 'C1', subtotal: 0, items, ...totals };
  const state = { ...store.getState(), cart: { ...store.getState().cart, data } };
  expect([cartCount(state), homeCartCount(state)]).toEqual([count, onHome]);
});

test('back returns, or leads home from the first screen, unless the screen has an action of its own', () => {
  renderHeader({ back: true, navigation: { canGoBack: () => true, isFocused: () => true } });
  press('Kembali');
  expect(navigationMock.GoBack).toHaveBeenCalledTimes(1);

  screen.unmount();
  // The second of two quick taps, when the first has closed the page.
  renderHeader({ back: true, navigation: { canGoBack: () => true, isFocused: () => false } });
  press('Kembali');
  expect(navigationMock.GoBack).toHaveBeenCalledTimes(1);

  screen.unmount();
  renderHeader({ back: true, navigation: { canGoBack: () => false, isFocused: () => true } });
  press('Kembali');
  expect(navigationMock.Replace).toHaveBeenCalledWith('Homepage');

  const leftAction = jest.fn();
  screen.unmount();
  renderHeader({ back: true, leftAction });
  press('Kembali');
  expect(leftAction).toHaveBeenCalledTimes(1);
  expect(navigationMock.GoBack).toHaveBeenCalledTimes(1);
});

test('a long keyword is cut in the search entry and whole on the search screen', () => {
  renderHeader({ search: 'kursi makan kayu jati' });
  screen.getByText('kursi makan kayu ...');
  press(/^Cari/);
  expect(navigationMock.Push).toHaveBeenCalledWith(
    'SearchPage',
    expect.objectContaining({ searchKeyword: 'kursi makan kayu jati' }),
    'headerSearch',
  );
});

test.each([
  ['wishlist', 'Wishlist Page'],
  ['zimo-page', 'Microsite Page'],
  [undefined, 'PCP'],
])('the cart page is told what kind of page opened it, here %p', (pageType, referrerPage) => {
  renderHeader({ cartIcon: true, pageType });
  press(/^Keranjang/);
  expect(navigationMock.Navigate).toHaveBeenCalledWith('CartPage', { itmData: {}, referrerPage });
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore, type UnknownAction } from 'redux';
import { customerSession } from '@/http/customerSession';
import { Navigate } from '@/navigation/NavigationService';
import AuthActions from '@/store/auth';
import { type RootState, storeReducer } from '@/store/records';
import UserActions from '@/store/user';
import type { SignedInCustomer } from '@/types/account';
import type { ProductListItem } from '@/types/product';
import WishlistButton from './WishlistButton';

jest.mock('@/navigation/NavigationService', () => ({ Navigate: jest.fn() }));
jest.useFakeTimers();
jest.mock('./reportWish', () => ({ reportWish: jest.fn() }));

const item = (sku: string): ProductListItem => ({
  name: 'Sofa',
  url_key: 'sofa.html',
  variants: [{ sku, prices: [] }],
});

const customer = { customer_id: 7, email: 'rina@example.test', first_name: 'Rina' };

type Toggle = ReturnType<typeof UserActions.userToggleWishlistRequest>;

function renderHeart(user: object | null, isWishlist?: boolean) {
  const sentToggles: Toggle[] = [];
  const store = legacy_createStore(
    (state: RootState | undefined, action: UnknownAction) => {
      if (action.type === UserActions.userToggleWishlistRequest.type)
        sentToggles.push(action as Toggle);
      return storeReducer(state, action);
    },
    { ...storeReducer(undefined, { type: '' }), auth: { user } } as RootState,
  );
  const onMessage = jest.fn();
  render(
    <Provider store={store}>
      <WishlistButton
        itemData={item('S1')}
        isWishlist={isWishlist}
        wishlistButtonPressed={onMessage}
      />
    </Provider>,
  );
  return { store, sentToggles, onMessage };
}

const heart = () => screen.getByRole('button', { name: /wishlist/ });

test('a guest is led to the sign-in with the product', () => {
  const { sentToggles } = renderHeart(null);
  fireEvent.press(heart());
  expect(Navigate).toHaveBeenCalledWith('Profile', { fromPDP: item('S1') });
  expect(sentToggles).toEqual([]);
});

test('a heart that is always filled still adds a product that isn’t on the wishlist', () => {
  const { sentToggles } = renderHeart(customer, true);
  fireEvent.press(heart());
  expect(sentToggles[0]?.data).toEqual({ method: 'add', sku: 'S1' });
});

test('a wish that fails says why, and the heart stays empty and can be tapped again', () => {
  const { store, sentToggles, onMessage } = renderHeart(customer);
  fireEvent.press(heart());
  expect(heart()).toBeBusy();
  fireEvent.press(heart());
  expect(sentToggles).toHaveLength(1);
  act(() => {
    store.dispatch(UserActions.userToggleWishlistFailure('Produk tidak ditemukan'));
    sentToggles[0]?.callback?.('Produk tidak ditemukan', null);
  });
  expect(onMessage).toHaveBeenCalledWith('Produk tidak ditemukan', 'S1', 'add');
  expect(screen.getByRole('button', { name: /^Tambah ke wishlist/ })).not.toBeBusy();
});

test('a heart with a late answer can be tapped again, and reports its result once', () => {
  const { sentToggles, onMessage } = renderHeart(customer);
  fireEvent.press(heart());
  act(() => jest.advanceTimersByTime(8000));
  expect(heart()).not.toBeBusy();
  fireEvent.press(heart());
  expect(heart()).toBeBusy();
  act(() => {
    for (const { callback } of sentToggles) callback?.(null, '');
  });
  expect(onMessage).toHaveBeenCalledTimes(1);
  screen.getByRole('button', { name: /^Hapus dari wishlist/ });
});

test('a sign-out ends a wish that is being sent, without a message', () => {
  const { store, sentToggles } = renderHeart(customer);
  fireEvent.press(heart());
  act(() => {
    store.dispatch(AuthActions.authLogoutSuccess());
    customerSession.end();
  });
  expect(heart()).not.toBeBusy();
  act(() => store.dispatch(AuthActions.authSuccess({ ...customer } as SignedInCustomer)));
  fireEvent.press(heart());
  expect(sentToggles).toHaveLength(2);
});

test('the heart follows each change, even when the wishlist can’t be loaded anew', () => {
  const { store, sentToggles, onMessage } = renderHeart(customer);
  fireEvent.press(heart());
  act(() => {
    sentToggles[0]?.callback?.(null, '');
    store.dispatch(UserActions.userGetWishlistFailure('Terjadi kesalahan koneksi'));
  });
  expect(onMessage).toHaveBeenCalledWith('Berhasil menambah ke wishlist', 'S1', 'add');

  fireEvent.press(screen.getByRole('button', { name: /^Hapus dari wishlist/ }));
  expect(sentToggles).toHaveLength(1);
  // A modal ignores taps until it has opened.
  act(() => jest.advanceTimersByTime(1000));
  fireEvent.press(screen.getByRole('button', { name: 'Ya' }));
  expect(sentToggles[1]?.data).toEqual({ method: 'delete', sku: 'S1' });
  act(() => sentToggles[1]?.callback?.(null, ''));
  screen.getByRole('button', { name: /^Tambah ke wishlist/ });

  // Meanwhile the customer has wished for it on another page.
  act(() => {
    store.dispatch(UserActions.userGetWishlistSuccess({ items: [item('S1')] }));
  });
  screen.getByRole('button', { name: /^Hapus dari wishlist/ });
});

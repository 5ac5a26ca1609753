import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { shownToasts } from '@/kit/toast/toasts';
import AuthActions from '@/store/auth';
import CartActions from '@/store/cart';
import { createTestStore } from '../../../../scripts/test/appStore';
import { useAddToCart } from './useAddToCart';

const { backend, store, ask } = createTestStore();

const customer = {
  customer_id: 1001,
  email: 'rina@example.test',
  first_name: 'Rina',
  is_paid_member: false,
  is_customer_new: false,
};

test('two quick taps add once, and the shopper is always told of a refusal', async () => {
  store.dispatch(AuthActions.authSuccess(customer));
  const callSnackbar = jest.fn();
  const { result, unmount } = renderHook(
    () => useAddToCart({ page: 'wishlistcart', activeVariant: { sku: '10000001' }, callSnackbar }),
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  const body = { error: true, message: 'Stok tidak mencukupi' };
  await backend.rule({ method: 'POST', path: '/api/domvela/cart', body });
  let allowPost = () => {};
  const postAllowed = new Promise<void>((resolve) => {
    allowPost = resolve;
  });
  const originalFetch = globalThis.fetch;
  globalThis.fetch = async (address, request) => {
    if (request?.method === 'POST') await postAllowed;
    return originalFetch(address, request);
  };
  act(() => result.current.add());
  act(() => result.current.add());
  await act(() => ask(CartActions.cartRequest(), ({ cart }) => cart.success));
  expect(result.current.isAdding).toBe(true);
  expect(callSnackbar).not.toHaveBeenCalled();
  allowPost();
  await waitFor(() => expect(callSnackbar).toHaveBeenCalled());
  expect(callSnackbar.mock.calls).toEqual([['Stok tidak mencukupi', 'error']]);
  const postRequests = (await backend.requests()).filter(({ method }) => method === 'POST');
  expect(postRequests).toHaveLength(1);

  act(() => result.current.add());
  unmount();
  await waitFor(() => expect(shownToasts.get()).toMatchObject([{ text: 'Stok tidak mencukupi' }]));
});

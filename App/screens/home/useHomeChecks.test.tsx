import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore, type Store, type UnknownAction } from 'redux';
import { InFront } from '@/kit/page/useInFront';
import { eventCollector } from '@/platform/eventCollector';
import AuthActions from '@/store/auth';
import CartActions from '@/store/cart';
import { type RootState, storeReducer } from '@/store/records';
import type { SignedInCustomer } from '@/types/account';
import type { Cart } from '@/types/cart';
import { MEMBERSHIP_FEE } from './homeCart';
import { useHomeChecks } from './useHomeChecks';

let isInFront = true;

const mount = (store: Store) =>
  renderHook(useHomeChecks, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <InFront value={isInFront}>{children}</InFront>
      </Provider>
    ),
  });

test('the membership fee is removed from a loaded cart, once in each visit', () => {
  let removals = 0;
  const store = legacy_createStore((state: RootState | undefined, action: UnknownAction) => {
    if (action.type === CartActions.cartDeleteItemRequest.type) removals += 1;
    return storeReducer(state, action);
  });
  const { rerender } = mount(store);
  const arrive = (...skus: string[]) =>
    act(() =>
      store.dispatch(CartActions.cartSuccess({ items: skus.map((sku) => ({ sku })) } as Cart)),
    );
  const show = (isShown: boolean) => {
    isInFront = isShown;
    rerender({});
  };

  arrive('10000001');
  expect(removals).toBe(0);
  arrive('10000001', MEMBERSHIP_FEE);
  arrive('10000001', MEMBERSHIP_FEE);
  expect(removals).toBe(1);

  // The membership page fills the cart while another tab is in front.
  show(false);
  arrive(MEMBERSHIP_FEE);
  expect(removals).toBe(1);
  show(true);
  expect(removals).toBe(2);
  arrive(MEMBERSHIP_FEE);
  expect(removals).toBe(2);
});

test('each start reports one page view: none before the first sign-in, a guest’s after a sign-out', () => {
  const views = () =>
    eventCollector
      .events()
      .filter(({ name }) => name === 'page_view')
      .map(({ data }) => data.userId);
  const store = legacy_createStore(storeReducer);
  const { unmount } = mount(store);
  expect(views()).toEqual([]);
  const customer = { customer_id: 1001 } as SignedInCustomer;
  act(() => store.dispatch(AuthActions.authSuccess(customer)));
  act(() => store.dispatch(AuthActions.authLogoutSuccess()));
  expect(views()).toEqual([1001]);

  unmount();
  mount(store);
  expect(views()).toEqual([1001, undefined]);
});

import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore, type Store, type UnknownAction } from 'redux';
import { InFront } from '@/http/sight';
import { eventCollector } from '@/platform/eventCollector';
import AuthActions from '@/store/auth';
import CartActions from '@/store/cart';
import { combined, type RootState } from '@/store/records';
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

test('each cart that comes with the membership fee loses it, with pauses while it stays', () => {
  jest.useFakeTimers();
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(1000 * seconds));
  const removals: ReturnType<typeof CartActions.cartDeleteItemRequest>[] = [];
  const store = legacy_createStore((state: RootState | undefined, action: UnknownAction) => {
    if (action.type === CartActions.cartDeleteItemRequest.type)
      removals.push(action as (typeof removals)[number]);
    return combined(state, action);
  });
  const { rerender } = mount(store);
  const arrive = (sku: string) =>
    act(() => store.dispatch(CartActions.cartSuccess({ items: [{ sku }] } as Cart)));
  const end = (failure: string | null) => act(() => removals.at(-1)?.callback?.(failure, null));

  arrive('10000001');
  expect(removals).toEqual([]);
  arrive(MEMBERSHIP_FEE);
  arrive(MEMBERSHIP_FEE);
  expect(removals).toMatchObject([{ data: { items: [{ sku: MEMBERSHIP_FEE }] } }]);
  // Whether it was refused or accepted and not done, the next try waits.
  for (const [count, failure] of [null, 'Terjadi kesalahan koneksi'].entries()) {
    end(failure);
    arrive(MEMBERSHIP_FEE);
    expect(removals).toHaveLength(count + 1);
    wait(15);
    expect(removals).toHaveLength(count + 2);
  }
  end(null);
  arrive('10000001');
  wait(30);

  // The membership page fills the cart while another tab is in front.
  isInFront = false;
  rerender({});
  arrive(MEMBERSHIP_FEE);
  isInFront = true;
  rerender({});
  expect(removals).toHaveLength(3);
  arrive(MEMBERSHIP_FEE);
  expect(removals).toHaveLength(4);
  jest.useRealTimers();
});

test('one view is told for each start: none before the first sign-in, a guest’s after a sign-out', () => {
  const views = () =>
    eventCollector
      .events()
      .filter(({ name }) => name === 'page_view')
      .map(({ data }) => data.userId);
  const store = legacy_createStore(combined);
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

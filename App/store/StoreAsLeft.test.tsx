import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { SignedInCustomer } from '@/types/account';
import AddressActions from './address';
import AuthActions from './auth';
import { awaitedCustomer } from './awaited';
import { useAppDispatch, useAppSelector } from './hooks';
import { combined } from './records';
import StoreAsLeft from './StoreAsLeft';

const FAILURE = 'Alamat belum dapat dimuat';
const began = jest.fn();

function Page() {
  const dispatch = useAppDispatch();
  const error = useAppSelector(({ address }) => address.err);
  useEffect(() => {
    began();
    dispatch(AddressActions.addressFailure(FAILURE));
  }, [dispatch]);
  return <Text>{error}</Text>;
}

test.each([
  ['goes on for its customer', 1, 'Alamat Rina', 'Alamat Rina'],
  ['shows nothing of the next one', 2, 'Alamat Budi', FAILURE],
])(
  'a page that waits stays as it was left, begins nothing anew and %s',
  (_, next, failure, shown) => {
    began.mockClear();
    const store = legacy_createStore(combined);
    const signIn = (customer_id: number) =>
      store.dispatch(AuthActions.authSuccess({ customer_id } as SignedInCustomer));
    signIn(1);
    render(
      <Provider store={store}>
        <StoreAsLeft>
          <Page />
        </StoreAsLeft>
      </Provider>,
    );
    act(() => {
      const left = store.getState();
      store.dispatch(AuthActions.authLogoutSuccess());
      awaitedCustomer.waitFor(1, left);
    });
    screen.getByText(FAILURE);
    act(() => {
      signIn(next);
      awaitedCustomer.welcome(next);
      store.dispatch(AddressActions.addressFailure(failure));
    });
    screen.getByText(shown);
    expect(began).toHaveBeenCalledTimes(1);
  },
);

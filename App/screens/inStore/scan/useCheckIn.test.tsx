import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import InitStoreNewRetail from '@/components/inStore/session/InitStoreNewRetail';
import { storage } from '@/platform/storage';
import { paymentCart } from '@/shop/paymentCart';
import StoreNewRetailActions from '@/store/storeNewRetail';
import { createTestStore } from '../../../../scripts/test/appStore';
import { useCheckIn } from './useCheckIn';

const { store, until } = createTestStore();

const { now } = Date;

test.each([
  ['keeps its cart', () => {}, 'mc-own'],
  ['begins a new cart once the old one is paid', paymentCart.forget, null],
  [
    'begins a new cart on the next day',
    () => jest.spyOn(Date, 'now').mockImplementation(() => now() + 86_400_000),
    null,
  ],
])('a store visit that goes on after a wrong code %s', async (_, meanwhile, cart) => {
  const { result } = renderHook(useCheckIn, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <InitStoreNewRetail />
        {children}
      </Provider>
    ),
  });
  const scan = async (code: string, step: string) => {
    act(() => result.current.checkIn(code));
    await waitFor(() => expect(result.current.step).toBe(step));
  };
  await scan('H101', 'welcome');
  await act(() => until(({ storeData }) => storeData.data).then(() => {}));
  await storage.setItem('minicart_id', 'mc-own');
  await scan('H999', 'missed');
  await act(async () => void (await meanwhile()));
  await scan('H101', 'welcome');
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(await storage.getItem('minicart_id')).toBe(cart);
  act(() => void store.dispatch(StoreNewRetailActions.setStoreNewRetail(null)));
});

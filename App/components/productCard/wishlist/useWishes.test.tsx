import { act, renderHook, waitFor } from '@testing-library/react-native';
import { products } from '../../../../backend/catalogue';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { skuOf } from '../facts';
import { useWishes } from './useWishes';

const { backend, signIn } = createCustomerStore();

test('a long wishlist has every wish, though it is loaded page by page', async () => {
  const { customer_id } = await signIn('rina@example.test');
  const wishlist = products.slice(0, 60).map(skuOf);
  await backend.patch({ customers: { [customer_id]: { wishlist } } });
  const { result } = renderHook(useWishes);
  await waitFor(async () => {
    await act(() => result.current.more());
    expect(result.current.isComplete).toBe(true);
  });
  expect(result.current.entries.map(skuOf).sort()).toEqual(wishlist.sort());
});

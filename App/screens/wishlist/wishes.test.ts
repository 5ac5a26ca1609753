import { keepToken } from '@/library/http/token';
import { products } from '../../../backend/catalogue';
import { connect } from '../../../backend/connect';
import { createWishes, noWishes, skuOf, type Wishes } from './wishes';

const backend = connect();

test('no wish is left out when others were removed before the next page', async () => {
  await keepToken('sample');
  const wished = products.slice(0, 40).map(({ variants }) => variants[0]?.sku ?? '');
  await backend.patch({ sessions: { sample: 1001 }, customers: { 1001: { wishlist: wished } } });
  let shown: Wishes = noWishes;
  const wishes = createWishes((next) => {
    shown = next;
  });
  await wishes.more(0);
  const first = shown.items.length;
  expect(first).toBeLessThan(wished.length);

  await backend.patch({ customers: { 1001: { wishlist: wished.slice(5) } } });
  await backend.rule({ path: '/api/domvela/wishlist', times: 1, status: 500 });
  await wishes.more(first - 5);
  expect(shown.error).toBe('Terjadi kesalahan koneksi');
  await wishes.more(first - 5);
  expect(shown.items.map(skuOf)).toEqual(wished);
  await wishes.more(wished.length - 5);
  expect(shown).toMatchObject({ isComplete: true, error: '' });
});

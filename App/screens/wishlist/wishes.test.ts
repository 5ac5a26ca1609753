import { skuOf } from '@/components/productCard/facts';
import { keepToken } from '@/library/http/token';
import { products } from '../../../backend/catalogue';
import { connect } from '../../../backend/connect';
import { createWishes, noWishes, type Wishes } from './wishes';

const backend = connect();

test('the wishlist comes page by page until its end; a failed page comes again', async () => {
  await keepToken('sample');
  const wished = products.slice(0, 40).map(({ variants }) => variants[0]?.sku ?? '');
  // A product that is no longer sold leaves a gap.
  const wishlist = [...wished.slice(0, 3), 'GONE', ...wished.slice(3)];
  await backend.patch({ sessions: { sample: 1001 }, customers: { 1001: { wishlist } } });
  let shown: Wishes = noWishes;
  const wishes = createWishes((next) => {
    shown = next;
  });
  await wishes.more();
  expect(shown.items.length).toBeLessThan(wished.length);

  await backend.rule({ path: '/api/domvela/wishlist', times: 1, status: 500 });
  await wishes.more();
  expect(shown.error).toBe('Terjadi kesalahan koneksi');
  while (!shown.isComplete) await wishes.more();
  expect(shown.items.map(skuOf)).toEqual(wished);
  expect(shown.error).toBe('');
});

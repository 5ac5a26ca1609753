import { faceOf } from '@/components/cart/adding/buttonFace';
import type { ProductStock, StockLocation } from '@/types/product';
import { offerOf } from './barOffer';

const store = (pickup_code: string, qty = 5, show_store = true): StockLocation => ({
  pickup_code,
  qty,
  show_store,
  store: { name: '', store_code: '' },
});
const stockAt = (...location: StockLocation[]): ProductStock => ({ global_stock_qty: 5, location });
const pieces = (max_stock: number) => ({ max_stock });

const facts = {
  payload: { is_extended: 10 },
  activeVariant: { sku: '10001' },
  stock: stockAt(store('pickup_1')),
  maxStock: pieces(5),
  canDelivery: { can_delivery: true },
};
const noDelivery = { can_delivery: false, can_pickup: true };

test.each<[string, Partial<Parameters<typeof offerOf>[0]>, string]>([
  ['in stock', {}, 'Tambah ke keranjang'],
  ['a pre-order', { activeVariant: { status_preorder: 10 } }, 'Pre order'],
  ['a gift', { activeVariant: { sku: 'GWPSAMPLE' } }, 'Produk tidak tersedia'],
  ['sold out', { maxStock: pieces(0) }, 'Stok Habis'],
  [
    'not yet sold',
    { maxStock: pieces(0), activeVariant: { label: 'New Arrivals' } },
    'Coming Soon',
  ],
  [
    'sold in pairs, with one piece left',
    { maxStock: pieces(1), activeVariant: { label: 'buy 1 GET 1' } },
    'Stok Habis',
  ],
  [
    'sold in pairs, with one piece left in the only store',
    {
      payload: { is_extended: 0 },
      stock: stockAt(store('a', 1)),
      activeVariant: { label: 'Buy 1 Get 1' },
    },
    'Stok Habis',
  ],
  [
    'neither delivered nor in a store',
    { canDelivery: { can_delivery: false }, stock: null },
    'Stok Habis',
  ],
  ['for pickup only', { canDelivery: noDelivery }, 'Tambah ke keranjang'],
  ['for pickup nowhere', { canDelivery: noDelivery, stock: stockAt(store('DC')) }, 'Stok Habis'],
  [
    'sold in stores only',
    { payload: { is_extended: 0 }, stock: stockAt(store('a', 2)), maxStock: pieces(0) },
    'Tambah ke keranjang',
  ],
  ['unknown', { maxStock: { max_qty: false }, missing: ['maxStock'] }, 'Cek ketersediaan lagi'],
  ['refused by the back end', { maxStock: { max_qty: false } }, 'Stok Habis'],
  [
    'without an answer on delivery',
    { canDelivery: null, missing: ['canDelivery'] },
    'Cek ketersediaan lagi',
  ],
  [
    'for delivery, though the stock failed to load',
    { stock: null, missing: ['stock'] },
    'Tambah ke keranjang',
  ],
  [
    'sold out, while the delivery is loading',
    { maxStock: pieces(0), canDelivery: null },
    'Stok Habis',
  ],
  ['for delivery, while the stock is loading', { fetchingStock: true }, 'Tambah ke keranjang'],
  [
    'scanned in a store, while its stock is loading',
    { route: { params: { isScanned: true } }, fetchingStock: true },
    'loading',
  ],
  ['in stock, while the delivery is loading', { canDelivery: null }, 'loading'],
  [
    'not for delivery, while the stock is loading',
    { canDelivery: noDelivery, fetchingStock: true },
    'loading',
  ],
  [
    'not for delivery, and the stock failed to load',
    { canDelivery: noDelivery, stock: null, missing: ['stock'] },
    'Cek ketersediaan lagi',
  ],
])('the button for a product that is %s', (_name, change, label) => {
  const offer = offerOf({ ...facts, ...change });
  expect(offer.isLoading ? 'loading' : offer.label).toBe(label);
});

test.each([
  [{ activeVariant: { is_in_stock: 1 } }, 'Tambahkan', true],
  [{ activeVariant: { is_in_stock: 1, status_preorder: 10 } }, 'Pre order', true],
  [{ activeVariant: { is_in_stock: 0 } }, 'Stok Habis', false],
  [{ activeVariant: { is_in_stock: 0, label: 'New Arrivals' } }, 'Coming Soon', false],
  [{ activeVariant: {} }, undefined, undefined],
  [{ page: 'purchaseditem', activeVariant: { status_preorder: 10 } }, 'Beli Lagi', true],
  [
    { page: 'relatedproduct', activeVariant: { sku: '70000220', is_in_stock: 1 } },
    undefined,
    undefined,
  ],
  [
    { page: 'memberUpgrade', goToPage: true, activeVariant: { sku: '70000220' } },
    'Tingkatkan Membership',
    true,
  ],
] as const)('the button in a list for %j', (props, label, isOffered) => {
  const face = faceOf(props);
  expect([face?.label, face?.isOffered]).toEqual([label, isOffered]);
});

import { DEFAULT_POSITION } from '@/basics/distance';
import type { StockLocation } from '@/types/product';
import { filterBySearchTerm, filterData } from './pickupStores';

const place = (name: string, geolocation?: string, address_line_2 = ''): StockLocation => ({
  pickup_code: name,
  qty: 1,
  show_store: true,
  store: { name, store_code: name },
  pickup_data: { geolocation, address_line_2 },
});

test('stores come nearest first, those without a position last, and hidden ones not at all', () => {
  const foundStores = filterData(
    [
      place('tanpa tempat'),
      place('jauh', '-6.29,106.74'),
      place('dekat', '-6.19,106.75'),
      { ...place('gudang', '-6.19,106.74'), show_store: false },
    ],
    DEFAULT_POSITION,
  );
  expect(
    foundStores.map(({ place: { pickup_code }, distance }) => [pickup_code, distance]),
  ).toEqual([
    ['dekat', 1.11],
    ['jauh', 11.12],
    ['tanpa tempat', undefined],
  ]);
});

test.each([
  ['PURI kem bangan', 'Domvela Puri Kembangan'],
  ['setia budi', 'Domvela Kuningan'],
  ['satrio', undefined],
])('%s finds %s', (searchText, name) => {
  const stores = [
    place('Domvela Puri Kembangan', '', 'Jl. Puri Agung No. 1, KEC. Kembangan'),
    place('Domvela Kuningan', '', 'Jl. Prof. Satrio No. 20, Kec. Setiabudi'),
  ];
  expect(filterBySearchTerm(stores, searchText).map(({ store }) => store.name)).toEqual(
    name ? [name] : [],
  );
});

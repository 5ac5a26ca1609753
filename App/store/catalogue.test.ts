import type { CategoryNode } from '@/types/category';
import type { ProductListItem } from '@/types/product';
import type { City, Kecamatan, Province } from '@/types/region';
import { row } from '../../scripts/test/records';
import * as category from './category';
import * as categoryDetail from './categoryDetail';
import * as productHandler from './external/productHandler';
import * as search from './external/search';
import * as location from './location';
import * as misc from './misc';
import * as prevSearch from './prevSearch';
import * as product from './product';
import * as productDetail from './productDetail';
import * as zimo from './zimo';

const sofa = { name: 'Sofa' } as ProductListItem;
const province: Province = { province_id: '490', province_name: 'DKI JAKARTA' };
const city: City = { city_id: '573', city_name: 'KOTA. JAKARTA BARAT' };
const kecamatan: Kecamatan = { kecamatan_id: '7004', kecamatan_name: 'KEMBANGAN' };

test.each([
  row(
    'a category tree that could not be loaded is empty, so that its menu stops loading',
    category,
    { payload: null, fetching: true },
    category.default.categoryTreeFailure('Terjadi kesalahan koneksi'),
    { payload: [], fetching: false, errors: 'Terjadi kesalahan koneksi' },
  ),
  row(
    'favourite categories stay when the next load fails',
    category,
    { favoriteCategory: [{ name: 'Sofa' } as CategoryNode], fetching: true },
    category.default.favoriteCategoryFailure('Terjadi kesalahan koneksi'),
    { fetching: false, errors: 'Terjadi kesalahan koneksi' },
  ),
  row(
    'a keyword that is searched again moves to the front',
    prevSearch,
    { data: ['meja', 'sofa', 'kursi'] },
    prevSearch.default.prevSearchAdd('sofa'),
    { data: ['sofa', 'meja', 'kursi'] },
  ),
  row(
    'keywords are kept as they were typed',
    prevSearch,
    { data: ['sofa'] },
    prevSearch.default.prevSearchAdd('Sofa'),
    { data: ['Sofa', 'sofa'] },
  ),
  row(
    'a request for the provinces drops the cities and districts of the last choice',
    misc,
    { city: [city], kecamatan: [kecamatan], fetchingCity: true, fetchingKecamatan: true },
    misc.default.miscProvinceRequest(),
    {
      ...{ fetching: true, fetchingProvince: true },
      ...{ city: null, kecamatan: null, fetchingCity: false, fetchingKecamatan: false },
    },
  ),
  row(
    'a district whose express delivery is unknown keeps the former offer',
    misc,
    { fetchingExpressDelivery: true, expressDelivery: { same_day: '1', instant_delivery: '0' } },
    misc.default.miscExpressDeliveryFailure(),
    { fetchingExpressDelivery: false, err: undefined },
  ),
  row(
    'a path of the content platform that can not be verified does not touch other errors',
    misc,
    { fetching: true, err: 'Lain' },
    misc.default.miscVerifyStaticFailure('Tidak ada'),
    { fetching: false, errVerifyStatic: 'Tidak ada' },
  ),
  row(
    'the choice of a province changes neither the city nor the district',
    location,
    { city, kecamatan },
    location.default.setProvinceRequest(province),
    { province },
  ),
  row(
    'a page of products replaces the one before',
    product,
    { fetching: true, payload: [sofa, sofa], total: 40 },
    product.default.productSuccess({ data: [sofa], total: 1 }),
    { fetching: false, payload: [sofa], total: 1, err: null },
  ),
  row(
    'an answer without products is an empty page',
    product,
    { fetching: true },
    product.default.productSuccess(null),
    { fetching: false, payload: [], total: 0 },
  ),
  row(
    'another sort order starts at the first page',
    productHandler,
    { from: 48, brands: ['11'] },
    productHandler.default.productHandlerSetSort('lowestPrice'),
    { sortType: 'lowestPrice', fetchSort: true, from: 0 },
  ),
  row(
    'a reset of the filters returns to the first page and keeps the sort order',
    productHandler,
    { from: 48, brands: ['11'], sortType: 'lowestPrice' },
    productHandler.default.productHandlerInit(),
    { from: 0, brands: [] },
  ),
  row(
    'a delivery check that fails counts as "no delivery"',
    productDetail,
    { fetchingCanDelivery: true, canDelivery: null },
    productDetail.default.productDetailCanDeliveryFailure('Putus'),
    { fetchingCanDelivery: false, canDelivery: { can_delivery: false }, err: 'Putus' },
  ),
  row(
    'a closed product page leaves nothing behind',
    productDetail,
    { payload: { name: 'Sofa' }, maxStock: { max_stock: 3 }, voucherRemainingErr: 'Putus' },
    productDetail.default.productDetailInit(),
    {
      payload: null,
      maxStock: null,
      fetchingRemainingVoucher: false,
      remainingVoucher: null,
      voucherRemainingErr: null,
    },
  ),
  row(
    'a reset of the category detail keeps the search keyword',
    categoryDetail,
    { searchKeyword: 'sofa', fetching: true },
    categoryDetail.default.categoryDetailInit(),
    { fetching: false },
  ),
  row(
    'a closed search keeps its parameters for the list by barcode',
    search,
    { data: { filter: 'a' }, payload: [sofa], err: 'Putus' },
    search.default.searchInit(),
    { payload: null, err: null },
  ),
  row(
    'a block of the home page stays while it is loaded again',
    zimo,
    { dataExploreByTrending: { identifier: 'tren', status: 10, page_layout: 0 } },
    zimo.default.exploreByTrendingRequest(),
    { fetchingExploreByTrending: true },
  ),
])('%s', (_, check) => check());

import type { City, Kecamatan, Province } from '@/types/region';
import { row } from '../../scripts/test/records';
import * as location from './location';
import * as misc from './misc';
import * as prevSearch from './prevSearch';
import * as zimo from './zimo';

const province: Province = { province_id: '490', province_name: 'DKI JAKARTA' };
const city: City = { city_id: '573', city_name: 'KOTA. JAKARTA BARAT' };
const kecamatan: Kecamatan = { kecamatan_id: '7004', kecamatan_name: 'KEMBANGAN' };

test.each([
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
    'a new province ends the wait for the lists of the former one',
    misc,
    { city: [city], kecamatan: [kecamatan], fetchingCity: true, fetchingKecamatan: true },
    misc.default.miscProvinceRequest(),
    { fetching: true, city: null, kecamatan: null, fetchingCity: false, fetchingKecamatan: false },
  ),
  row(
    'a district whose express delivery is unknown keeps the former offer',
    misc,
    { fetchingExpressDelivery: true, expressDelivery: { same_day: '1', instant_delivery: '0' } },
    misc.default.miscExpressDeliveryFailure(),
    { fetchingExpressDelivery: false, err: undefined },
  ),
  row(
    'a chosen province leaves city and district to the caller',
    location,
    { city, kecamatan },
    location.default.setProvinceRequest(province),
    { province },
  ),
  row(
    'a block of the home page stays while it is loaded again',
    zimo,
    { dataExploreByTrending: { identifier: 'tren', status: 10, page_layout: 0 } },
    zimo.default.exploreByTrendingRequest(),
    { fetchingExploreByTrending: true },
  ),
])('%s', (_, check) => check());

import { isDeepStrictEqual } from 'node:util';
import { fillPath, type RequestDefinition } from '@/http/define';
import { joinAddress, roots } from '@/http/send';
import { requests } from '@/shop/requests';
import { findRequest } from './routes';

const table: [string, RequestDefinition<unknown[], unknown>][] = Object.entries(requests);

const namesIn = (path: string) => path.match(/:\w+|(?<=[?&])(\w+|\*)(?=&|$)/g) ?? [];

const sampleFor = (name: string, index: number) => {
  const text = `nilai ${index}, 50%/&?#ä`;
  return name === '*' ? { from: text, brands: '' } : text;
};

test('the back end finds each request, and its values, by the address that the app builds', () => {
  const lostRequests = table.flatMap(([name, { method, path, service = 'api' }]) => {
    const values = namesIn(path).map(sampleFor);
    const url = new URL(joinAddress(roots[service], fillPath(path, values).path));
    const match = findRequest(method, url);
    return match?.name === name && isDeepStrictEqual(match.values, values)
      ? []
      : [{ name, address: url.href, found: match?.name, values: match?.values }];
  });
  expect(lostRequests).toEqual([]);
});

test.each<[string, string, string | null]>([
  ['GET /api/category/tree', 'without a company', 'getCategoryTree'],
  ['GET /api/domvela/category/tree/', 'with a last "/"', 'getCategoryTree'],
  ['GET /pravo/orv/category/tree', 'of a sister company', 'getCategoryTree'],
  ['POST /api/domvela/category/tree', 'by another method', null],
  ['GET /api/domvela/category/tree/more', 'with a longer path', null],
  ['GET /reviews/wapi-review/category/tree', 'of another service', null],
])('%s, %s, means %s', (line, _, name) => {
  const [method = '', path] = line.split(' ');
  expect(findRequest(method, new URL(`http://localhost${path}`))?.name ?? null).toBe(name);
});

// App and back end read the same table: only addresses written out here show a mistake in it.
test.each([
  ['GET /cart/minicart/mc-1', 'getCart', ['mc-1']],
  [
    'GET /product-detail/sofa?store_code=J1&is_product_scanned=10',
    'getProductDetail',
    ['sofa', 'J1', '10'],
  ],
  ['GET /stock/S1?store_code=J1&is_product_scanned=10', 'getProductStock', ['S1', 'J1', '10']],
  ['GET /zimo/voucher-pdp/S1?device=mobile', 'getTimedVoucher', ['S1']],
  [
    'GET /events?event=flash-sale&storeCode=&platform=mobile&from=homepage&urlKey=hemat',
    'getFlashSale',
    ['hemat'],
  ],
  ['GET /category/detail?urlKey=sofa&boostEmarsys=1', 'getCategoryDetail', ['sofa', '1']],
  ['GET /misc/cms-block-detail?identifier=sofa', 'getCmsBlockDetail', ['sofa', '']],
  [
    'GET /zimo/campaign/active/?url_key=hemat&company_code=NWK&type=mobile&offset=2&only_custom_category=0&is_customer_new=true&date=2026-01-05&hour=10:00:00',
    'getCampaign',
    ['hemat', 'NWK', '2', 'true', '2026-01-05', '10:00:00'],
  ],
  ['GET /user/domvela/digital-receipt?receipt_no=R1', 'getDigitalReceipt', ['R1']],
  ['GET /user/domvela/transaction-delivery-list?receipt_no=R1', 'getDeliveries', ['R1']],
  ['GET /user/domvela/transaction-installation-list?receipt_no=R1', 'getInstallations', ['R1']],
  ['POST /order/cancel', 'cancelOrder', []],
])('%s is %s with %j', (line, name, values) => {
  const [method = '', path] = line.split(' ');
  const match = findRequest(method, new URL(`http://localhost/api${path}`));
  expect(match).toMatchObject({ name, values });
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { Reopen } from '@/navigation/NavigationService';
import { storeReducer } from '@/store/records';
import type { ProductListItem } from '@/types/product';
import { turnApp } from '../../../scripts/test/turnApp';
import DailyDeals from './DailyDeals';
import FlashSale from './FlashSale';

jest.mock('@/navigation/NavigationService', () => ({ Reopen: jest.fn() }));

const clock = (time: string) => Date.parse(`2026-01-05T${time}+07:00`);

const sofa: ProductListItem = {
  name: 'Sofa Alva',
  url_key: 'sofa-alva.html',
  variants: [{ sku: '1', prices: [{ price: 3_000_000, special_price: 2_000_000 }] }],
};
const sale = {
  status: '10',
  title: 'Flash Sale',
  start_date: '2026-01-05 10:00:00',
  end_date: '2026-01-05 12:00:00',
  small_banner: 'v1/flash-sale.webp',
  term_conditions: '<p>Selama persediaan ada.</p>',
  products: [sofa],
};

const requestedUrls: string[] = [];
let serverClock = 0;
let event: object | null = sale;

beforeEach(() => {
  requestedUrls.length = 0;
  event = sale;
  // The phone's own clock is years behind.
  jest.useFakeTimers({ now: Date.parse('2020-01-01') });
  globalThis.fetch = jest.fn(async (address) => {
    requestedUrls.push(String(address));
    const body = JSON.stringify({ data: event && { event } });
    const headers = new Headers({ 'x-actual-date': String(serverClock) });
    return { ok: true, status: 200, headers, text: async () => body } as Response;
  });
});
afterEach(() => jest.useRealTimers());

async function open(deals: ReactElement = <FlashSale event="homepage" />) {
  render(<Provider store={legacy_createStore(storeReducer)}>{deals}</Provider>);
  await act(async () => {
    await jest.advanceTimersByTimeAsync(50);
  });
}
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('sale prices stay hidden until the sale begins; then the sale is requested again', async () => {
  serverClock = clock('09:59:50');
  const before = { sku: '1', prices: [{ price: 3_000_000, special_price: 0 }] };
  event = { ...sale, products: [{ ...sofa, variants: [before] }] };
  await open();
  screen.getByText('Akan dimulai dalam');
  screen.getByLabelText(/Sisa waktu 0 jam 0 menit (10|9) detik/);
  screen.getByText('Rp ???');

  event = sale;
  serverClock = clock('10:00:03');
  await pass(9000);
  expect(requestedUrls).toHaveLength(1);
  await pass(7000);
  expect(requestedUrls).toHaveLength(2);
  screen.getByText('Akan berakhir pada');
  screen.getByText('Rp 2.000.000');

  serverClock = clock('12:00:03');
  await pass(2 * 3_600_000 + 10_000);
  expect(requestedUrls).toHaveLength(3);
  screen.getByText('Telah berakhir');
  screen.getByText('Rp ???');
  screen.getByLabelText('Sisa waktu 0 jam 0 menit 0 detik');
});

test('a shopper who returns to the app no longer sees a sale that is gone', async () => {
  serverClock = clock('11:00:00');
  await open();
  screen.getByText('Akan berakhir pada');
  event = null;
  await turnApp('background');
  await pass(60_000);
  await turnApp('active');
  await pass(1000);
  expect(requestedUrls).toHaveLength(2);
  expect(screen.queryByText('Akan berakhir pada')).toBeNull();
});

test('daily deals are gone as soon as they end', async () => {
  serverClock = clock('11:59:50');
  await open(<DailyDeals />);
  screen.getByText('Sofa Alva');
  event = null;
  await pass(20_000);
  expect(screen.queryByText('Sofa Alva')).toBeNull();
});

test('a promotion page has its own sale, look and button for all products', async () => {
  serverClock = clock('11:00:00');
  const look = { backgroundColor: '#FFE045', buttonText: 'Semua promo', useButton: true };
  await open(
    <FlashSale
      event="akhir-tahun"
      companyCode="ZBT"
      urlKey="akhir tahun&from=x"
      extraData={look}
    />,
  );
  expect(screen.getByText('Akan berakhir pada')).toHaveStyle({ color: 'black' });
  expect(requestedUrls[0]).toMatch(
    /\/orv\/events\?event=flash-sale&.*&urlKey=akhir%20tahun%26from%3Dx$/,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Semua promo' }));
  expect(Reopen).toHaveBeenCalledWith('ProductCataloguePage', {
    itemDetail: { data: { url_key: 'best-deal.html' }, search: '' },
    itmData: {
      itm_source: 'domvela-flash-sale-button-akhir-tahun',
      itm_campaign: 'akhir-tahun',
    },
  });
});

test('fields that editors left empty get their default look', async () => {
  serverClock = clock('11:00:00');
  const look = { backgroundColor: '', buttonText: '', useButton: true };
  await open(<FlashSale event="homepage" extraData={look} />);
  screen.getByRole('button', { name: 'Lihat Semua Produk Flash Sale' });
  expect(screen.UNSAFE_getByType(LinearGradient).props.colors).toHaveLength(3);
});

import { fireEvent, screen } from '@testing-library/react-native';
import { createTestStore } from '../../../scripts/test/appStore';
import { renderScreen } from '../../../scripts/test/renderScreen';
import { tap } from '../../../scripts/test/tap';
import PromoPage from './PromoPage';

const { backend, store } = createTestStore();

/** Opens a promotion page with a single part. */
async function open(part: object) {
  const template = [{ template_components: [part] }];
  await backend.rule({ path: '/api/domvela/zimo/campaign', body: { data: { template } } });
  renderScreen(store, PromoPage, { path: 'gajian-maret' });
}

beforeEach(() => backend.reset());

test('a promotion whose time has passed says so, though it still has its parts', async () => {
  await open({ component: 'image', current_schedule: null });
  await screen.findByText('Promo Tidak Ditemukan');
});

test('the hours that run now show first, and only their vouchers can be copied', async () => {
  const slot = (status: number, voucher_code: string) => ({
    status,
    vouchers: [{ title: 'Hemat', voucher_code }],
  });
  const current_schedule = [slot(-1, 'PAGI'), slot(10, 'SIANG'), slot(0, 'MALAM')];
  await open({ component: 'product', name: 'voucher', current_schedule });
  expect(await screen.findByRole('button', { name: 'Salin kode SIANG' })).toBeEnabled();
  fireEvent.press(screen.getByRole('tab', { name: /Akan Datang/ }));
  expect(screen.getByRole('button', { name: 'Salin kode MALAM' })).toBeDisabled();
});

test('the second half of a double tap on “Lihat Semua” hits nothing', async () => {
  const products = Array.from({ length: 7 }, (_, index) => ({ name: `Sofa ${index}` }));
  const current_schedule = [{ status: 10, products }];
  await open({ component: 'product', name: 'product', current_schedule });
  fireEvent.press(await screen.findByText('Lihat Semua'));
  tap(await screen.findByText('Tutup'));
  expect(screen.getByText('Tutup')).toBeVisible();
});

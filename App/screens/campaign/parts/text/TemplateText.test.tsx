import { fireEvent, render, screen } from '@testing-library/react-native';
import { openContent } from '@/navigation/openContent';
import { copyText } from '@/platform/clipboard';
import type { CampaignPage } from '../../partProps';
import TemplateText from './TemplateText';

jest.mock('@/navigation/openContent');
jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(async () => true) }));

const callSnackbar = jest.fn();
const page: CampaignPage = {
  event: 'promo',
  from: 'promo',
  companyCode: 'NWK',
  urlKey: 'promo',
  date: '',
  time: '',
  toggleWishlist: () => {},
  callSnackbar,
  marketplaceAcquisition: { order: '1', marketplace: 'Tokoku', voucherCode: 'TOKO10' },
};

test('A voucher shows its text in short and in full, its codes, and a button that leads on', async () => {
  jest.useFakeTimers();
  const part = {
    component: 'text',
    name: 'voucher',
    current_schedule: {
      title: 'Ide & Inspirasi',
      description: `<p>${'Hemat di {marketplace}. '.repeat(20)}Sampai Januari.</p>`,
      useVoucher: '1',
      codeVoucher: 'HEMAT50',
      use_button: true,
      dir: 'ProductCataloguePage',
      target_url_key: 'sofa',
    },
  };
  await render(<TemplateText part={part} page={page} width={360} height={180} />);
  expect(screen.queryByText('Ide & Inspirasi')).toBeNull();
  screen.getByText(/^Hemat di Tokoku.* \.\.\.$/);
  await fireEvent.press(screen.getByText('Baca Selengkapnya'));
  screen.getByText(/Tokoku. Sampai Januari\.$/);

  for (const code of ['HEMAT50', 'TOKO10']) {
    await fireEvent.press(screen.getByLabelText(`Salin kode ${code}`));
    expect(copyText).toHaveBeenLastCalledWith(code);
  }
  expect(callSnackbar).toHaveBeenCalledWith('Berhasil menyalin voucher');
  await fireEvent.press(screen.getByText('Lihat Selengkapnya'));
  expect(openContent).toHaveBeenCalledWith(expect.objectContaining({ key: 'Promo-sofa' }));
});

import { fireEvent, render, screen } from '@testing-library/react-native';
import type { CampaignPage } from '../partProps';
import TimeSlotPromo from './TimeSlotPromo';

test('the hours that run now show first, and only their vouchers can be copied', () => {
  const slot = (status: number, voucher_code: string) => ({
    start_time: '10:00:00',
    end_time: '12:00:00',
    status,
    vouchers: [{ title: 'Hemat', voucher_code }],
    products: [],
  });
  const part = {
    component: 'product',
    name: 'voucher',
    current_schedule: [slot(-1, 'PAGI'), slot(10, 'SIANG'), slot(0, 'MALAM')],
  };
  render(<TimeSlotPromo part={part} page={{} as CampaignPage} width={360} height={180} />);
  expect(screen.getByLabelText('Salin kode SIANG')).toBeEnabled();
  fireEvent.press(screen.getByRole('tab', { name: /Akan Datang/ }));
  expect(screen.getByLabelText('Salin kode MALAM')).toBeDisabled();
});

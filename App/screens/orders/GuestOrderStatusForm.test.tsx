import { fireEvent, render, screen } from '@testing-library/react-native';
import { connect } from '../../../backend/connect';
import GuestOrderStatusForm from './GuestOrderStatusForm';

test('an order’s record without a cart counts as not found', async () => {
  const data = { order_no: 'UVR9', shipment: [] };
  await connect().rule({ path: '/api/domvela/order/detail/UVR9', body: { error: null, data } });
  render(<GuestOrderStatusForm />);
  fireEvent.changeText(screen.getByLabelText('Nomor Pesanan'), 'UVR9');
  fireEvent.changeText(screen.getByLabelText('Email anda'), 'tamu@example.test');
  fireEvent.press(screen.getByText('Cek Status Pesanan'));
  await screen.findByText('Maaf, order Anda tidak ditemukan');
});

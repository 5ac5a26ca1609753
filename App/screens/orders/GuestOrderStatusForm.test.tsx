import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { CONNECTION_FAILURE } from '@/http/outcome';
import { connect } from '../../../backend/connect';
import GuestOrderStatusForm from './GuestOrderStatusForm';

test.each([
  [
    'an order’s record without a cart counts as not found',
    { body: { error: null, data: { order_no: 'UVR9', shipment: [] } } },
    'Maaf, order Anda tidak ditemukan',
  ],
  ['a lost connection isn’t called a missing order', { drop: true }, CONNECTION_FAILURE],
])('%s', async (_, rule, text) => {
  await connect().rule({ path: '/api/domvela/order/detail/UVR9', ...rule });
  render(<GuestOrderStatusForm />);
  fireEvent.changeText(screen.getByLabelText('Nomor Pesanan'), 'UVR9');
  fireEvent.changeText(screen.getByLabelText('Email anda'), 'tamu@example.test');
  fireEvent.press(screen.getByText('Cek Status Pesanan'));
  await screen.findByText(text);
});

test('the key “next” leads from the number to the e-mail address', () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus');
  render(<GuestOrderStatusForm />);
  fireEvent(screen.getByLabelText('Nomor Pesanan'), 'submitEditing');
  expect(focus.mock.contexts).toMatchObject([{ props: { 'aria-label': 'Email anda' } }]);
});

import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import OtpActions from '@/store/otp';
import { storeReducer } from '@/store/records';
import RedeemModal from './RedeemModal';

test('a member who has cancelled an exchange of points hears no more of its code', async () => {
  const request = jest.spyOn(OtpActions, 'otpVoucherRequest');
  const onMessage = jest.fn();
  render(
    <Provider store={legacy_createStore(storeReducer)}>
      <NavigationContext value={{} as never}>
        <RedeemModal
          voucher={{ voucherid: 'V1', amount: 50_000 }}
          onClose={() => {}}
          onMessage={onMessage}
        />
      </NavigationContext>
    </Provider>,
  );
  for (const name of ['Redeem Voucher Store', 'Kembali'])
    await act(async () => fireEvent.press(screen.getByRole('button', { name })));
  act(() => request.mock.lastCall?.[1]?.('Layanan kami sedang sibuk', null));
  expect(request).toHaveBeenCalled();
  expect(onMessage).not.toHaveBeenCalled();
});

import { act, render } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { ErrorText, PrimaryText } from '.';

const mockShown = jest.fn();
jest.mock('@/platform/bringIntoSight', () => ({ bringIntoSight: () => mockShown() }));

test('the page moves to a new error while the keyboard is open, and for nothing else', () => {
  const { rerender } = render(<ErrorText role="alert">Belum ada toko</ErrorText>);
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', {}));
  rerender(<PrimaryText role="status">12 produk</PrimaryText>);
  expect(mockShown).not.toHaveBeenCalled();
  rerender(<ErrorText role="alert">Kode OTP salah</ErrorText>);
  rerender(<ErrorText role="alert">Kode OTP salah</ErrorText>);
  expect(mockShown).toHaveBeenCalledTimes(1);
});

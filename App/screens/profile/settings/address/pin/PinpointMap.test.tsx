import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '../../../../../../scripts/test/appStore';
import PinpointMap, { type Pinpoint } from './PinpointMap';

const mockFind = jest.fn(async (_address: string) => [{ latitude: -6.1892, longitude: 106.7656 }]);
jest.mock('expo-location', () => ({
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  geocodeAsync: (address: string) => mockFind(address),
  reverseGeocodeAsync: async ({ latitude }: { latitude: number }) => [
    { formattedAddress: `Jl. Puri Agung No. ${Math.round((latitude + 6.19) * 10_000)}` },
  ],
}));

function open(pinpoint: Pinpoint) {
  const confirm = jest.fn();
  render(
    <Provider store={createTestStore().store}>
      <PinpointMap
        pinpoint={pinpoint}
        district="-6.1916,106.7394"
        typedAddress="Jl. Puri Agung No. 8, Kembangan"
        onConfirm={confirm}
      />
    </Provider>,
  );
  return confirm;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the map of an address that has a pin begins there', () => {
  const pinpoint = { geolocation: '-6.18902,106.7656', geolocation_address: 'Jl. Puri Agung' };
  const confirm = open(pinpoint);
  press('Pilih Lokasi Ini');
  expect(confirm).toHaveBeenCalledWith(pinpoint);
});

test('with a screen reader, the pin is set by the typed address, and moved in steps from there', async () => {
  const confirm = open({ geolocation: '', geolocation_address: '' });
  press('Cari dari alamat yang Anda isi');
  await screen.findByText('Jl. Puri Agung No. 8');
  expect(mockFind).toHaveBeenCalledWith('Jl. Puri Agung No. 8, Kembangan');

  expect(screen.queryByText('Utara')).toBeNull();
  const listeners = jest.mocked(AccessibilityInfo.addEventListener).mock.calls;
  for (const [, follow] of listeners) act(() => follow(true as never));
  press('Geser pin ke utara');
  await screen.findByText('Jl. Puri Agung No. 10');
  press('Pilih Lokasi Ini');
  expect(confirm).toHaveBeenCalledWith({
    geolocation: '-6.18902,106.7656',
    geolocation_address: 'Jl. Puri Agung No. 10',
  });

  mockFind.mockResolvedValue([]);
  press('Cari dari alamat yang Anda isi');
  await screen.findByText(/tidak ditemukan di peta/);
});

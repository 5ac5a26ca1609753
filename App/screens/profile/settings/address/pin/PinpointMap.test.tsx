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

/** The map itself can't be moved in this test, but a screen reader gets buttons for that. */
function turnScreenReaderOn() {
  const listeners = jest.mocked(AccessibilityInfo.addEventListener).mock.calls;
  for (const [, follow] of listeners) act(() => follow(true as never));
}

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
  turnScreenReaderOn();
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

test('a place that is found late doesn’t replace the one that the shopper has moved the map to', async () => {
  let find = (_places: { latitude: number; longitude: number }[]) => {};
  mockFind.mockReturnValueOnce(
    new Promise((resolve) => {
      find = resolve;
    }),
  );
  const confirm = open({ geolocation: '-6.1892,106.7656', geolocation_address: '' });
  turnScreenReaderOn();
  press('Cari dari alamat yang Anda isi');
  press('Geser pin ke utara');
  await act(async () => find([{ latitude: -6.3, longitude: 106.8 }]));
  press('Pilih Lokasi Ini');
  expect(confirm.mock.lastCall).toMatchObject([{ geolocation: '-6.18902,106.7656' }]);
});

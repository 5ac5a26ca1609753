import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import ShippingLocation from '@/components/productPage/delivery/ShippingLocation';
import Front from '@/kit/page/Front';
import MiscActions from '@/store/misc';
import { createTestStore } from '../../../../scripts/test/appStore';
import RegionPicker from './RegionPicker';

const { backend, store, ask, until } = createTestStore();

const address = {
  province: { province_id: 490 },
  city: { city_id: '573' },
  kecamatan: { kecamatan_id: '7004' },
};

test('the screen gets the chosen ids and location; a list that fails to load shows no old places', async () => {
  const submit = { current: null as (() => void) | null };
  const handleSubmit = jest.fn();
  const setParentState = jest.fn();
  const chosenIds = () => {
    submit.current?.();
    return handleSubmit.mock.lastCall?.slice(0, 3);
  };
  render(
    <Provider store={store}>
      <RegionPicker
        address={address}
        pickerRef={submit}
        handleSubmit={handleSubmit}
        setParentState={setParentState}
      />
    </Provider>,
  );
  await act(() => ask(MiscActions.miscProvinceRequest(), ({ misc }) => misc.province));
  await screen.findByRole('button', { name: 'Pilih Kecamatan: Kembangan' });
  expect(chosenIds()).toEqual([490, '573', '7004']);
  expect(setParentState).toHaveBeenLastCalledWith({
    initGeoAddress: 'KEMBANGAN+KOTA. JAKARTA BARAT+DKI JAKARTA',
    latLongKecamatan: expect.stringMatching(/^-6/),
  });

  await backend.rule({ path: '/api/domvela/misc/kecamatan/574', status: 500, times: 1 });
  fireEvent.press(screen.getByRole('button', { name: 'Pilih Kota: Kota. Jakarta Barat' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Kota. Jakarta Selatan' }));
  await screen.findByText('Daftar kecamatan belum dapat dimuat');

  await backend.rule({ path: '/api/domvela/misc/city/491', status: 500, times: 1 });
  fireEvent.press(screen.getByRole('button', { name: 'Pilih Provinsi: DKI Jakarta' }));
  fireEvent.changeText(await screen.findByLabelText('Cari Provinsi...'), 'banten');
  fireEvent.press(await screen.findByRole('button', { name: 'Banten' }));
  await screen.findByText('Daftar kota belum dapat dimuat');
  expect(chosenIds()).toEqual(['491', '', '']);
  expect(setParentState).toHaveBeenLastCalledWith({ initGeoAddress: '' });

  fireEvent.press(screen.getByRole('button', { name: 'Coba Lagi' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Kota. Tangerang' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Cipondoh' }));
  expect(setParentState).toHaveBeenLastCalledWith(
    expect.objectContaining({ initGeoAddress: 'CIPONDOH+KOTA. TANGERANG+BANTEN' }),
  );
});

test('while a place to deliver to is searched, no list takes the first tap to close the keyboard', async () => {
  render(
    <Provider store={store}>
      <ShippingLocation fromFilter />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Ubah lokasi' }));
  fireEvent.press(await screen.findByRole('button', { name: /^Pilih Provinsi/ }));
  await screen.findByLabelText('Cari Provinsi...');
  for (const { props } of screen.UNSAFE_getAllByType(ScrollView))
    expect(props.keyboardShouldPersistTaps).toBe('handled');
});

test('cities that wait for the provinces count as loading, not as failed', async () => {
  render(
    <Provider store={store}>
      <RegionPicker address={{ province: { province_id: 490 } }} />
    </Provider>,
  );
  await backend.rule({ path: '/api/domvela/misc/province', times: 1, delayMs: 300 });
  act(() => {
    store.dispatch(MiscActions.miscProvinceRequest());
  });
  // A product's page also asks for these, and their answer is often the first.
  await act(() => ask(MiscActions.miscBankInstallmentServer(), ({ misc }) => misc.bankInstallment));
  fireEvent.press(screen.getByRole('button', { name: 'Pilih Kota' }));
  await screen.findByRole('heading', { name: 'Pilih Kota' });
  expect(screen.queryByText('Daftar kota belum dapat dimuat')).toBeNull();
  await screen.findByRole('button', { name: 'Kota. Jakarta Barat' });
});

test('a form offers the cities of its own province after a page above it has chosen another', async () => {
  const pages = (isCovered: boolean) => (
    <Provider store={store}>
      <Front isInFront={!isCovered}>
        <RegionPicker address={{ province: { province_id: 490 } }} />
      </Front>
      {isCovered && <RegionPicker address={{ province: { province_id: 491 } }} />}
    </Provider>
  );
  render(pages(false));
  await act(() => ask(MiscActions.miscProvinceRequest(), ({ misc }) => misc.city));
  screen.rerender(pages(true));
  await act(() => until(({ misc }) => misc.city?.some(({ city_name }) => /TANG/.test(city_name))));
  screen.rerender(pages(false));
  fireEvent.press(screen.getByRole('button', { name: 'Pilih Kota' }));
  await screen.findByRole('button', { name: 'Kota. Jakarta Barat' });
  expect(screen.queryByRole('button', { name: 'Kota. Tangerang' })).toBeNull();
});

test('a form still names its district when the shopper returns to it', async () => {
  const page = (isInFront: boolean) => (
    <Provider store={store}>
      <Front isInFront={isInFront}>
        <RegionPicker address={address} />
      </Front>
    </Provider>
  );
  render(page(true));
  await act(() => ask(MiscActions.miscProvinceRequest(), ({ misc }) => misc.province));
  await screen.findByRole('button', { name: 'Pilih Kecamatan: Kembangan' });
  for (const isInFront of [false, true]) screen.rerender(page(isInFront));
  screen.getByRole('button', { name: 'Pilih Kecamatan: Kembangan' });
});

test('a form that opens while another city’s districts load offers those of its own city', async () => {
  await ask(MiscActions.miscProvinceRequest(), ({ misc }) => misc.province);
  await ask(MiscActions.miscKecamatanRequest('573'), ({ misc }) => misc.kecamatan);
  store.dispatch(MiscActions.miscKecamatanRequest('574'));
  render(
    <Provider store={store}>
      <RegionPicker address={address} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: /^Pilih Kecamatan/ }));
  await screen.findByRole('button', { name: 'Palmerah' });
});

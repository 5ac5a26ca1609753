import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import MiscActions from '@/store/misc';
import { storeReducer } from '@/store/records';
import { tap } from '../../../../scripts/test/tap';
import FilterPanel from './FilterPanel';
import { emptyChoice } from './filterChoice';

jest.useFakeTimers();

const groups = {
  brands: ['Kayura', 'Lintang', 'Selaras'].map((value) => ({ value_id: value, value })),
  colors: [],
  labels: [],
};

test('the filter applies only what it shows: no removed brand, and no service that isn’t offered', () => {
  const store = legacy_createStore(storeReducer);
  const offerSameDay = (same_day: string) =>
    act(() =>
      store.dispatch(MiscActions.miscExpressDeliverySuccess({ same_day, instant_delivery: '1' })),
    );
  const onApply = jest.fn();
  render(
    <Provider store={store}>
      <FilterPanel
        initial={{ ...emptyChoice(), brands: ['Selaras'], sameDay: true, instant: true }}
        groups={groups}
        isLoading={false}
        isApplying={false}
        onApply={onApply}
        onClose={jest.fn()}
      />
    </Provider>,
  );
  const press = (name: string, role = 'button') => {
    fireEvent.press(screen.getByRole(role, { name }));
    // A sheet ignores taps until it has opened.
    act(() => jest.advanceTimersByTime(1000));
  };
  // A slow phone reports both taps before it renders the first tick.
  const tickBoth = (...names: [string, string]) =>
    act(() => {
      for (const name of names) press(name, 'checkbox');
    });
  offerSameDay('1');
  tickBoth('Regular Delivery', 'Pickup');
  press('Brand, Lihat Semua');
  tickBoth('Kayura', 'Lintang');
  press('Kembali');
  // While a price is typed, the first tap on a brand has to do more than close the keyboard.
  for (const { props } of screen.UNSAFE_getAllByType(ScrollView))
    expect(props.keyboardShouldPersistTaps).toBe('handled');
  // The second half of a double tap hits the brand that moves to the removed one's place.
  for (const name of ['Hapus Kayura', 'Hapus Lintang']) tap(screen.getByLabelText(name));
  press('Terapkan');
  expect(onApply).toHaveBeenLastCalledWith(
    expect.objectContaining({
      brands: ['Selaras', 'Lintang'],
      sameDay: true,
      instant: true,
      methods: ['delivery', 'pickup'],
    }),
  );

  // The shopper has chosen a district without this service, so its checkbox is gone.
  offerSameDay('0');
  press('Terapkan');
  expect(onApply).toHaveBeenLastCalledWith(
    expect.objectContaining({ sameDay: false, instant: true }),
  );
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import AlgoliaFilterGroup from './AlgoliaFilterGroup';
import FacetValues from './FacetValues';
import { noSelection, type SearchFilterSelection } from './filterQuery';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a group without values shows as loading at first, and later says that it has none', () => {
  const group = (labels: string[], loadState = {}) => (
    <FacetValues
      {...loadState}
      name="delivery_method"
      items={labels.map((label) => ({ label }))}
      algolia={noSelection}
      Pressed={() => {}}
    />
  );
  const message = 'Maaf, delivery_method tidak ditemukan.';
  render(group([], { isLoading: true }));
  act(() => jest.advanceTimersByTime(3000));
  expect(screen.getByLabelText('Memuat')).toBeTruthy();
  // After a failed request, the app doesn't know whether the group has values.
  screen.rerender(group([], { onRetry() {} }));
  expect(screen.getByText('Coba Lagi')).toBeTruthy();
  expect(screen.queryByText(message)).toBeNull();
  screen.rerender(group([]));
  expect(screen.getByText(message)).toBeTruthy();

  screen.rerender(group(['Ownfleet Delivery']));
  expect(screen.getByLabelText('Armada Toko')).toBeTruthy();
  screen.rerender(group([]));
  expect(screen.getByText(message)).toBeTruthy();
});

test('ticks that a slow phone reports at once all stay, also one beside the group', () => {
  const setAlgolia = jest.fn();
  const brands = [{ label: 'Kayura' }, { label: 'Lintang' }];
  const group = (algolia: SearchFilterSelection) => (
    <AlgoliaFilterGroup name="brands" algolia={algolia} setAlgolia={setAlgolia} Pressed={() => {}}>
      {(ticks) => <FacetValues {...ticks} items={brands} />}
    </AlgoliaFilterGroup>
  );
  render(group(noSelection));
  fireEvent.press(screen.getByRole('button', { name: 'Brand, Lihat Semua' }));
  // The shopper had ticked this just before.
  const selection = { ...noSelection, delivery_method: [{ label: 'Pickup' }] };
  screen.rerender(group(selection));
  act(() => jest.advanceTimersByTime(1000));
  act(() => {
    for (const box of screen.getAllByRole('checkbox')) fireEvent.press(box);
  });
  fireEvent.press(screen.getByRole('button', { name: 'Simpan' }));
  expect(setAlgolia).toHaveBeenCalledWith({ ...selection, brands });
});

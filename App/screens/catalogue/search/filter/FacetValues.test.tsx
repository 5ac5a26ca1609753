import { act, render, screen } from '@testing-library/react-native';
import FacetValues from './FacetValues';
import { noSelection } from './filterQuery';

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

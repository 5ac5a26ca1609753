import { act, render, screen } from '@testing-library/react-native';
import FacetValues from './FacetValues';
import { noSelection } from './filterQuery';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a group without values is waited for, but not for ever', () => {
  const group = (labels: string[]) => (
    <FacetValues
      name="delivery_method"
      items={labels.map((label) => ({ label }))}
      algolia={noSelection}
      Pressed={() => {}}
    />
  );
  const message = 'Maaf, delivery_method tidak ditemukan.';
  render(group([]));
  expect(screen.getByLabelText('Memuat')).toBeTruthy();
  act(() => jest.advanceTimersByTime(3000));
  expect(screen.getByText(message)).toBeTruthy();

  screen.rerender(group(['Ownfleet Delivery']));
  expect(screen.getByLabelText('Armada Toko')).toBeTruthy();
  screen.rerender(group([]));
  expect(screen.getByText(message)).toBeTruthy();
});
